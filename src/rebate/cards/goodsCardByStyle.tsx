import { memo, type ReactNode } from 'react'
import type { LocalLifeOffer, RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildFallbackGoodsCard } from './BuildFallbackGoodsCard.tsx'
import { BuildGoodsCardType1 } from './BuildGoodsCardType1.tsx'
import { BuildGoodsCardType2 } from './BuildGoodsCardType2.tsx'
import { BuildGoodsCardType3 } from './BuildGoodsCardType3.tsx'
import { BuildGoodsCardType5 } from './BuildGoodsCardType5.tsx'
import { BuildGoodsCardType6 } from './BuildGoodsCardType6.tsx'
import { BuildGoodsCardType7 } from './BuildGoodsCardType7.tsx'
import { BuildGoodsCardType8 } from './BuildGoodsCardType8.tsx'
import { BuildGoodsCardType25 } from './BuildGoodsCardType25.tsx'
import { BuildGoodsCardType26 } from './BuildGoodsCardType26.tsx'
import { BuildGoodsCardType31 } from './BuildGoodsCardType31.tsx'
import { BuildGoodsCardType32 } from './BuildGoodsCardType32.tsx'
import { BuildGoodsCardType33 } from './BuildGoodsCardType33.tsx'
import type { GoodsCard } from './GoodsCard.ts'
import {
  BuildGoodsCardType4,
  BuildGoodsCardType15,
  BuildGoodsCardType20,
  BuildGoodsCardType24,
  BuildGoodsCardType28,
  BuildGoodsCardType29,
} from './standardGoodsCards.tsx'

/** The look of goods by the item type that a list asks for; all other types have the usual card. */
const cards: Record<number, GoodsCard> = {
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
  31: BuildGoodsCardType31,
  32: BuildGoodsCardType32,
  33: BuildGoodsCardType33,
}

/** Still to come: the mall's own goods, and cards that the server styles. */
const laterTypes = [40, 99]

const memoised = new Map(Object.entries(cards).map(([itemType, card]) => [Number(itemType), memo(card)]))
const UsualCard = memo(BuildFallbackGoodsCard)

/** The card of one item. Lists put the tap and the room around it. */
export function goodsCardByStyle(itemType: number, item: RebateGoodsItem & LocalLifeOffer): ReactNode {
  if (laterTypes.includes(itemType)) return null
  const Card = memoised.get(itemType) ?? UsualCard
  return <Card item={item} />
}
