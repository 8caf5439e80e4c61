import { observer } from 'mobx-react-lite'
import { GoodsImageSwiper } from '#/ui/picture/GoodsImageSwiper.tsx'
import { useDetailPage } from './DetailPageContext.ts'

/** The pictures of the goods. */
export const AppDetailBanner = observer(function AppDetailBanner() {
  const { goods, pictures } = useDetailPage()
  return <GoodsImageSwiper urls={pictures} firstSeen={goods.img} />
})
