import { observer } from 'mobx-react-lite'
import { GoodsImageSwiper } from '#/ui/picture/GoodsImageSwiper.tsx'
import type { DetailPageState } from '../DetailPageState.ts'
import { BuyHistoryMarquee } from './BuyHistoryMarquee.tsx'

/** The pictures of the goods; where there are none, room for the back button. */
export const DetailBanner = observer(function DetailBanner({ state }: { state: DetailPageState }) {
  const { goods, pictures, isLoaded } = state
  if (isLoaded && pictures.length === 0) return <div className="h-[calc(var(--inset-top)+56px)] bg-surface" />
  return (
    <div className="relative">
      <GoodsImageSwiper urls={pictures} firstSeen={goods.img} />
      <BuyHistoryMarquee />
    </div>
  )
})
