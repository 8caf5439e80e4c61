import { observer } from 'mobx-react-lite'
import { GoodsImageSwiper } from '#/ui/picture/GoodsImageSwiper.tsx'
import type { GoodsSale } from '../sale/GoodsSale.ts'

interface GoodsGalleryProps {
  sale: GoodsSale
  /** A picture that a list has shown; it stands in until the others have come. */
  firstSeen?: string
}

export const GoodsGallery = observer(function GoodsGallery({ sale, firstSeen }: GoodsGalleryProps) {
  const goods = sale.goods.value
  const { sliderPicUrls = [], picUrl = firstSeen } = goods ?? {}
  const pictures = sliderPicUrls.length > 0 || !picUrl ? sliderPicUrls : [picUrl]
  if (pictures.length > 0)
    return <GoodsImageSwiper urls={pictures} firstSeen={firstSeen} autoAdvance={false} />
  return <div className="grid aspect-square place-items-center bg-fill text-muted">{goods && '暂无图片'}</div>
})
