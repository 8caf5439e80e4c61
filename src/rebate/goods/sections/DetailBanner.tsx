import { observer } from 'mobx-react-lite'
import { buyersApi } from '#/services/platforms/BuyersApi.ts'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { GoodsImageSwiper } from '#/ui/picture/GoodsImageSwiper.tsx'
import { BuyersTicker } from '#/ui/ticker/BuyersTicker.tsx'
import type { DetailPageState } from '../DetailPageState.ts'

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

/** Who has bought lately, one after the other; nothing while that is not known. */
const BuyHistoryMarquee = observer(function BuyHistoryMarquee() {
  const { value: buyers = [] } = useLoadedValue(buyersApi.fetchRecentBuyers)
  if (buyers.length === 0) return null
  return (
    <div className="pointer-events-none absolute right-4 bottom-14 left-4 min-[360px]:right-18 z-10 h-8 overflow-hidden rounded-full bg-surface/85">
      <BuyersTicker buyers={buyers} deed="刚领券购买了这个商品~" />
    </div>
  )
})
