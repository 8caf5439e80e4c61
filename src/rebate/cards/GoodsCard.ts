import type { ComponentType } from 'react'
import type { LocalLifeOffer, RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

/** Cards only show: a tap belongs to the list around them. */
export type GoodsCard = ComponentType<{ item: RebateGoodsItem & LocalLifeOffer }>
