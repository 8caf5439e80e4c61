/*
 * Shows the operator's chosen goods in one of four layouts under an optional header. The ids are
 * joined to one text for the request and split again, so that placeholders can stand in while the
 * goods load. A single scrolling row goes to GoodsStrip; the other layouts share one grid and
 * differ in columns, cell and placeholder height. Null from the loader removes header and goods
 * alike.
 */
import { table } from '#/lib/table.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { selfGoodsApi } from '#/services/platforms/SelfGoodsApi.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { salesText } from '#/ui/goods/goodsTexts.ts'
import { goodsDetailPageFor } from '#/ui/page/goodsDetailRoute.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { EmptyCards } from '../EmptyCards.tsx'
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
  /** "oneRow", "oneColSmallImg", "oneColBigImg", or anything else for two columns. */
  layoutType?: string
  btnBuy?: BuyButton
  style?: ComponentStyle
}

interface CardLayout {
  /** How the cards lie. */
  block: string
  Cell: typeof BuildProductGridCell
  /** About the height of a card. */
  room: string
}

/**
 * The "oneRow" layout is missing here because it is no grid. The Partial type makes a lookup admit
 * undefined, which leads to twoColumns.
 */
const layouts: Partial<Record<string, CardLayout>> = table({
  oneColSmallImg: { block: '', Cell: BuildProductSmallImageRow, room: 'h-30' },
  oneColBigImg: { block: '', Cell: BuildProductBigImageCard, room: 'h-57.5' },
})
/**
 * The placeholder is a square with 20.5 units of padding added outside it by box-content: in a
 * column 160px wide it is 160 + 82 = 242px high.
 */
const twoColumns = {
  block: 'grid-cols-2',
  Cell: BuildProductGridCell,
  room: 'box-content aspect-square pb-20.5',
}

/** Goods that the operator has picked one by one. */
export function DiyProductCard({ property }: { property: ProductCardProperty }) {
  // Brings all three forms to one: [12, 15] and '12,15' both give '12,15', and 12 gives '12'. A
  // missing value gives '', which split later turns into one empty entry, not into none.
  const ids = String(property.spuIds ?? '')
  const goods = useComponentData(async () => (await selfGoodsApi.fetchSelfGoodsList(1, '', ids)).items)
  if (goods === null) return null
  return (
    <BuildDiyStyledContainer map={{ ...property.style, bgColorTheme: 'transparent' }}>
      <BuildProductCardHeader property={property} />
      <Products ids={ids.split(',')} goods={goods} property={property} />
    </BuildDiyStyledContainer>
  )
}

function BuildProductCardHeader({ property }: { property: ProductCardProperty }) {
  const { leftLabel, rightLabel1, rightLabel2 } = property
  // Skips the whole line, with its padding, when there is no label; a single one is enough to draw
  // all three places.
  if (!leftLabel && !rightLabel1 && !rightLabel2) return null
  return (
    <div className="flex items-baseline gap-2 pb-2">
      <h2 className="flex-1 font-semibold text-base">{leftLabel}</h2>
      <span className="font-semibold text-base text-main">{rightLabel1}</span>
      <span>{rightLabel2}</span>
    </div>
  )
}

interface ProductsProps {
  ids: string[]
  goods: RebateGoodsItem[] | undefined
  property: ProductCardProperty
}

function Products({ ids, goods, property }: ProductsProps) {
  const { layoutType = '', btnBuy } = property
  if (layoutType === 'oneRow') {
    // The strip has no placeholders, so it is empty while loading. It also leaves out the buy
    // button, which goes to the grid cells alone.
    return <GoodsStrip goods={goods ?? []} showListPrice fact={({ sales }) => salesText(sales) || '已售0'} />
  }
  const { block, Cell, room } = layouts[layoutType] ?? twoColumns
  return (
    <div className={`grid gap-2 ${block}`}>
      {!goods && <EmptyCards ids={ids} className={`rounded-lg ${room}`} />}
      {goods?.map((item, index) => (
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
