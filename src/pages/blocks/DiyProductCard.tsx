import { table } from '#/net/table.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { selfGoodsApi } from '#/services/platforms/SelfGoodsApi.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { salesText } from '#/ui/goods/goodsTexts.ts'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { useComponentData } from '../useComponentData.ts'
import type { BuyButton } from './BuildProductBuyButton.tsx'
import { GoodsStrip } from './GoodsStrip.tsx'
import { BuildProductBigImageCard, BuildProductGridCell, BuildProductSmallImageRow } from './productCells.tsx'

interface ProductCardProperty {
  /** Ids of the goods to show. */
  spuIds?: string | number | (string | number)[]
  leftLabel?: string
  rightLabel1?: string
  rightLabel2?: string
  /** "oneRow", a name of `wideCells`, or anything else for two columns. */
  layoutType?: string
  btnBuy?: BuyButton
  style?: ComponentStyle
}

/** The cards of the layouts with one column. */
const wideCells: Record<string, typeof BuildProductGridCell | undefined> = table({
  oneColSmallImg: BuildProductSmallImageRow,
  oneColBigImg: BuildProductBigImageCard,
})

/** Goods that the operator has picked one by one. */
export function DiyProductCard({ property }: { property: ProductCardProperty }) {
  const { spuIds, style } = property
  const reply = useComponentData(() => selfGoodsApi.fetchSelfGoodsList(1, '', String(spuIds ?? '')))
  const goods = reply?.items
  if (!goods?.length) return null
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>
      <BuildProductCardHeader property={property} />
      <Products goods={goods} property={property} />
    </BuildDiyStyledContainer>
  )
}

function BuildProductCardHeader({ property }: { property: ProductCardProperty }) {
  const { leftLabel, rightLabel1, rightLabel2 } = property
  if (!leftLabel && !rightLabel1 && !rightLabel2) return null
  return (
    <div className="flex items-baseline gap-2 pb-2">
      <h2 className="flex-1 font-semibold text-base">{leftLabel}</h2>
      <span className="font-semibold text-base text-main">{rightLabel1}</span>
      <span>{rightLabel2}</span>
    </div>
  )
}

function Products({ goods, property }: { goods: RebateGoodsItem[]; property: ProductCardProperty }) {
  const { layoutType = '', btnBuy } = property
  if (layoutType === 'oneRow') {
    return <GoodsStrip goods={goods} showListPrice fact={({ sales }) => salesText(sales) || '已售0'} />
  }
  const WideCell = wideCells[layoutType]
  const Cell = WideCell ?? BuildProductGridCell
  return (
    <div className={`grid gap-2 ${WideCell ? '' : 'grid-cols-2'}`}>
      {goods.map((item, index) => (
        <ContainerTransformLink
          key={index}
          to={() => goodsDetailPageFor(0, item)}
          className="min-w-0 rounded-lg bg-surface"
        >
          <Cell item={item} button={btnBuy} />
        </ContainerTransformLink>
      ))}
    </div>
  )
}
