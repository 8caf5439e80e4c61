import type { Yuan } from '#/lib/money.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

/** What a composed card shows: an item of a list, or goods with all their details. */
export type CardGoods = Omit<RebateGoodsItem, 'feePlatform' | 'coupon'> & { feePlatform?: Yuan | string }
