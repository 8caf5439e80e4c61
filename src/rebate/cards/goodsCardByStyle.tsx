import { type ComponentType, memo, type ReactNode } from 'react'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildGoodsCardType31 } from './grid/BuildGoodsCardType31.tsx'
import { BuildGoodsCardType32 } from './grid/BuildGoodsCardType32.tsx'
import { BuildGoodsCardType33 } from './grid/BuildGoodsCardType33.tsx'
import { BuildFallbackGoodsCard } from './rows/BuildFallbackGoodsCard.tsx'
import { BuildGoodsCardType1 } from './rows/BuildGoodsCardType1.tsx'
import { BuildGoodsCardType2 } from './rows/BuildGoodsCardType2.tsx'
import { BuildGoodsCardType3 } from './rows/BuildGoodsCardType3.tsx'
import { BuildGoodsCardType5 } from './rows/BuildGoodsCardType5.tsx'
import { BuildGoodsCardType6 } from './rows/BuildGoodsCardType6.tsx'
import { BuildGoodsCardType7 } from './rows/BuildGoodsCardType7.tsx'
import { BuildGoodsCardType8 } from './rows/BuildGoodsCardType8.tsx'
import { BuildGoodsCardType25 } from './rows/BuildGoodsCardType25.tsx'
import { BuildGoodsCardType26 } from './rows/BuildGoodsCardType26.tsx'
import { BuildMallSpuCard } from './rows/BuildMallSpuCard.tsx'
import {
  BuildGoodsCardType4,
  BuildGoodsCardType15,
  BuildGoodsCardType20,
  BuildGoodsCardType24,
  BuildGoodsCardType28,
  BuildGoodsCardType29,
} from './rows/standardGoodsCards.tsx'
import { type CardDesign, StyledGoodsCard } from './styled/StyledGoodsCard.tsx'

/** The look of goods by the item type that a list asks for; a type without one has the usual card. */
const rowCards = memoised({
  1: BuildGoodsCardType1,
  2: BuildGoodsCardType2,
  3: BuildGoodsCardType3,
  4: BuildGoodsCardType4,
  5: BuildGoodsCardType5,
  6: BuildGoodsCardType6,
  7: BuildGoodsCardType7,
  8: BuildGoodsCardType8,
  15: BuildGoodsCardType15,
  20: BuildGoodsCardType20,
  24: BuildGoodsCardType24,
  25: BuildGoodsCardType25,
  26: BuildGoodsCardType26,
  28: BuildGoodsCardType28,
  29: BuildGoodsCardType29,
  40: BuildMallSpuCard,
})
const UsualCard = memo(BuildFallbackGoodsCard)

/** These have the picture on top, so that they fit into columns. */
const gridCards = memoised({
  31: BuildGoodsCardType31,
  32: BuildGoodsCardType32,
  33: BuildGoodsCardType33,
})
const UsualGridCard = memo(BuildGoodsCardType33)

/** Cards take no taps: the list around them does. */
type GoodsCard = ComponentType<{ item: RebateGoodsItem }>

function memoised(cards: Record<number, GoodsCard>) {
  return new Map(Object.entries(cards).map(([itemType, card]) => [Number(itemType), memo(card)]))
}

/**
 * The card of one item. Lists put the tap and the room around it. In several columns a card with the
 * picture on top takes the place of one with the picture beside the text. `design` is that of item type 99.
 */
export function goodsCardByStyle(
  itemType: number,
  item: RebateGoodsItem,
  columns = 1,
  design: CardDesign = {},
): ReactNode {
  if (itemType === 99) return <StyledGoodsCard goods={item} design={design} />
  const Card =
    gridCards.get(itemType) ?? (columns > 1 ? UsualGridCard : (rowCards.get(itemType) ?? UsualCard))
  return <Card item={item} />
}
