import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { CardStrip } from './CardStrip.tsx'

interface GoodsStripProps {
  goods: RebateGoodsItem[]
  /** Added to the address of a picture to have it smaller. */
  pictureSize?: string
  /** Shows the price before the coupon as well. */
  showListPrice?: boolean
  /** What the last line of a card says. */
  fact: (item: RebateGoodsItem) => string
}

/** Goods side by side in one row, with a mark of how far it has been scrolled. */
export function GoodsStrip(props: GoodsStripProps) {
  const { goods, pictureSize = '', showListPrice, fact } = props
  return (
    <CardStrip height={166}>
      {goods.map((item, index) => (
        <ContainerTransformLink
          key={index}
          to={() => goodsDetailPageFor(0, item)}
          className="flex w-[115px] shrink-0 flex-col rounded-lg bg-surface"
        >
          <NetworkImageView
            address={item.img && `${item.img}${pictureSize}`}
            alt={goodsDisplayTitle(item)}
            className="mb-1 aspect-square rounded-lg"
          />
          <BuildPriceText
            price={item.endPrice}
            listPrice={showListPrice ? item.startPrice : undefined}
            currencySign="¥"
            short
          />
          <span className="truncate text-muted text-xs">{fact(item)}</span>
        </ContainerTransformLink>
      ))}
    </CardStrip>
  )
}
