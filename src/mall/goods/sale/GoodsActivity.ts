import type { Fen } from '#/lib/money.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'
import { soldPercentOf } from '../../flashSales/soldPercent.ts'

/** How goods are sold in an activity: in a flash sale, to groups, or for points. */
export type ActivityMode = 'seckill' | 'combination' | 'point'

/** What a specification costs in the activity. */
interface ActivityOffer {
  skuId: number
  /** In an exchange for points: the money that is paid beside them. */
  price: Fen
  points?: number
  stock: number
  /** How many one user may buy; 0: any number. */
  limit: number
}

/** An activity as the page of its goods knows it. */
export interface GoodsActivity {
  /** Only group buying gives it; the pages of other activities are opened with the goods. */
  spuId?: number
  /** Stands before the price. */
  label: string
  offers: ActivityOffer[]
  /** What a specification costs that has no offer. */
  points?: number
  endTime?: Date
  isClosed?: boolean
  totalStock?: number
  soldPercent?: number
  /** How `mallSalesText` words the sales. */
  salesShowType?: number
}

const loaders: Record<ActivityMode, (id: number) => Promise<GoodsActivity | undefined>> = {
  async seckill(id) {
    const activity = await promotionService.fetchSeckillActivityDetail(id)
    if (!activity) return undefined
    const { stock, totalStock, totalLimitCount, singleLimitCount, endTime, products } = activity
    const limit = smallerLimit(totalLimitCount, singleLimitCount)
    return {
      label: '秒杀价',
      offers: products.map(({ seckillPrice, ...offer }) => ({ ...offer, price: seckillPrice, limit })),
      endTime,
      totalStock,
      soldPercent: soldPercentOf({ totalStock, stock }),
    }
  },

  async combination(id) {
    const activity = await promotionService.fetchCombinationActivityDetail(id)
    if (!activity) return undefined
    const { spuId, userSize, endTime, status, products } = activity
    return {
      spuId,
      label: `${userSize}人拼团价`,
      offers: products.map(({ combinationPrice, ...offer }) => ({
        ...offer,
        price: combinationPrice,
        limit: 0,
      })),
      endTime,
      isClosed: Boolean(status),
    }
  },

  async point(id) {
    const activity = await promotionService.fetchPointActivityDetail(id)
    if (!activity) return undefined
    const { point: points, endTime, salesShowType, products } = activity
    return {
      label: '积分兑换',
      offers: products.map(({ point, count, ...offer }) => ({ ...offer, points: point, limit: count })),
      points,
      endTime,
      salesShowType,
    }
  },
}

/** null when the server says that there is no such activity. */
export function loadGoodsActivity(mode: ActivityMode, id: number): Promise<GoodsActivity | null> {
  return findOrNull(loaders[mode](id))
}

export function isActivityMode(type: string | undefined): type is ActivityMode {
  return type !== undefined && Object.hasOwn(loaders, type)
}

/** 0 stands for no limit. */
function smallerLimit(one: number, other: number): number {
  return one > 0 && other > 0 ? Math.min(one, other) : Math.max(one, other, 0)
}
