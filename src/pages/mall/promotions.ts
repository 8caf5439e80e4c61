/*
 * Maps three kinds of promotion from the service to one shape, PromotedGoods, so that a card need
 * not know which kind it shows. Each loader asks for its own list, starts from the fields that
 * common makes and adds or overrides what is particular to the kind. Prices and sales leave here
 * as finished text.
 */
import { type Fen, yuanText } from '#/lib/money.ts'
import { formatTenThousands } from '#/lib/numbers.ts'
import { soldPercentOf, soldText } from '#/mall/flashSales/soldPercent.ts'
import { offerPriceText } from '#/mall/goods/sale/offerTexts.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'

/** Goods in a promotion, as a card shows them. */
export interface PromotedGoods {
  activityId: number
  spuId: number
  name: string
  picUrl: string
  price: string
  /** The usual price, or "". */
  listPrice: string
  sales: string
  stock: number
  /** How much is gone, where that counts. */
  soldPercent?: number
  /** How many buy together. */
  groupSize?: number
}

export type PromotionKind = 'seckill' | 'combination' | 'point'

interface Promotion {
  /** What the button says when the operator has said nothing. */
  buyLabel: string
  /** The ids are joined by ",". */
  load: (ids: string) => Promise<PromotedGoods[]>
}

interface Sent {
  id: number
  spuId?: number
  name: string
  picUrl: string
  originPrice: Fen
  salesCount: number
  stock: number
}

/**
 * A missing spuId becomes 0, and an original price of 0 becomes "" so that no struck-out price is
 * drawn.
 */
const common = ({ id, spuId = 0, name, picUrl, originPrice, salesCount, stock }: Sent) => ({
  activityId: id,
  spuId,
  name,
  picUrl,
  stock,
  listPrice: originPrice > 0 ? yuanText(originPrice) : '',
  sales: `已售${formatTenThousands(salesCount)}`,
})

export const promotions: Record<PromotionKind, Promotion> = {
  seckill: {
    buyLabel: '立即秒杀',
    // The last spread has to follow common, as it replaces the sales text. With a totalStock of 0
    // it spreads false, which adds nothing: the plain count of sales stays and soldPercent is left
    // out.
    load: async (ids) =>
      (await promotionService.promotionServiceListSeckillActivities(ids)).map((goods) => ({
        ...common(goods),
        price: yuanText(goods.seckillPrice),
        ...(goods.totalStock > 0 && { sales: soldText(goods), soldPercent: soldPercentOf(goods) }),
      })),
  },
  combination: {
    buyLabel: '去拼团',
    // The size of the group is set by this kind alone.
    load: async (ids) =>
      (await promotionService.promotionServiceListCombinationActivities(ids)).map((goods) => ({
        ...common(goods),
        price: yuanText(goods.combinationPrice),
        groupSize: goods.userSize,
      })),
  },
  point: {
    buyLabel: '立即兑换',
    // The price joins points and money with "+". Both texts that common made are blanked, so these
    // overrides must come after the spread.
    load: async (ids) =>
      (await promotionService.promotionServiceListPointActivities(ids)).map((goods) => ({
        ...common(goods),
        price: offerPriceText({ points: goods.point, price: goods.price }, '+'),
        listPrice: '',
        sales: '',
      })),
  },
}
