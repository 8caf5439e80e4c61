/*
 * Draws goods as an upright tile of square picture, price and sales, all within one link to the
 * goods' detail page. The destination is given as a function of the item, so it is the link that
 * decides when to work it out.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/** Three of them fill the row of their brand. */
export function BrandGoodsTile({ item }: { item: RebateGoodsItem }) {
  // Three tiles share the width less 8 pixels: a row of 308 gives 100 each. Without shrink-0 a
  // fourth tile would squeeze the others in place of running past the edge.
  return (
    <ContainerTransformLink
      to={() => goodsDetailPageFor(0, item)}
      className="flex w-[calc((100%-8px)/3)] shrink-0 flex-col gap-1 p-1"
    >
      <NetworkImageView
        address={item.img}
        alt={goodsDisplayTitle(item)}
        className="aspect-square rounded-xl"
      />
      <BuildPriceText
        price={item.endPrice}
        listPrice={item.startPrice}
        currencySign="¥"
        listPriceSign="¥"
        signSize={16}
        short
      />
      <BuildSalesLabel value={item.sales} textOnly />
    </ContainerTransformLink>
  )
}
