/*
 * Draws a card from a design sent by the server. Each entry of the list finds its view by itemType
 * in a table and is placed in its cell on a grid of row by column units. The views receive the
 * same goods, and each reads its own settings from its entry.
 */
import type { ComponentType } from 'react'
import type { ComponentStyle } from '#/store/template.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { cellPlace, gridShape, type UnitCell } from '#/ui/style/unitGrid.ts'
import type { CardGoods } from './CardGoods.ts'
import { FeePart } from './FeePart.tsx'
import { BrandPart, DistancePart, SalesPart, ShopPart } from './factParts.tsx'
import { PricePart } from './PricePart.tsx'
import { TitlePart } from './TitlePart.tsx'

/** One thing that a card shows; each view names the settings that it reads. */
interface CardPart extends UnitCell {
  /**
   * The key into partViews. A missing one counts as 0, which has no view.
   */
  itemType?: number
}

/** How the server composes a card. */
export interface CardDesign {
  /** Height and width in units. */
  row?: number
  /**
   * Without a usable number the grid is 15 units wide and 5 high.
   */
  column?: number
  list?: CardPart[]
  style?: ComponentStyle
}

/**
 * The views ask for different settings, and a part typed never is what lets them share one table.
 * The compiler therefore can't check that a number leads to the right view, so keep the pairs in
 * step with the server's numbers.
 */
const partViews: Record<number, ComponentType<{ goods: CardGoods; part: never }>> = {
  1: PicturePart,
  2: TitlePart,
  3: PricePart,
  4: FeePart,
  5: SalesPart,
  7: DistancePart,
  8: ShopPart,
  9: BrandPart,
}

/** Goods whose card the server has composed on a grid of squares. */
export function StyledGoodsCard({ goods, design }: { goods: CardGoods; design: CardDesign }) {
  const { list = [], style } = design
  // The same two numbers go to gridShape and cellPlace, so that the cells are measured against the
  // grid that is drawn.
  const row = toDoubleOr(design.row, 5)
  const column = toDoubleOr(design.column, 15)
  return (
    <BuildDiyStyledContainer map={style}>
      <div className="relative overflow-clip" style={gridShape(row, column)}>
        {list.map((part, index) => {
          // A type without a view gives undefined, which React skips; the other parts keep their
          // places.
          const View = partViews[part.itemType ?? 0]
          return (
            View && (
              <div key={index} style={cellPlace(part, row, column)}>
                <View goods={goods} part={part as never} />
              </div>
            )
          )
        })}
      </div>
    </BuildDiyStyledContainer>
  )
}

/**
 * The picture takes the full height of its cell, so the design sets its size. The corners are
 * rounded by 8 where imgRadius gives no number.
 */
function PicturePart({ goods, part }: { goods: CardGoods; part: { imgRadius?: number } }) {
  return (
    <NetworkImageView
      address={goods.img}
      height="100%"
      style={{ borderRadius: toDoubleOr(part.imgRadius, 8) }}
    />
  )
}
