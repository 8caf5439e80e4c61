import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import type { Platform } from '#/services/platforms/platform.ts'

/** What the goods page of a platform tells of the shop. */
interface DetailShop {
  name?: (goods: GoodsDetail) => string | undefined
  /** A line each; empty ones are left out. */
  facts?: (goods: GoodsDetail) => (string | undefined)[]
  hasWideLogo?: boolean
}

/** Shops without a score of their own are as good as most. */
const usualScore = '4.8'
const scoreOf = (score = '') => (score === '' || score === '0' ? usualScore : score)
/** Some replies have a sum of five characters here. */
const descriptionScoreOf = (score = '') => (score.length === 5 ? usualScore : scoreOf(score))

const sellerScores = ({ descScore, serviceScore, shipScore }: GoodsDetail) => [
  `描述：${descriptionScoreOf(descScore)}   卖家：${scoreOf(serviceScore)}   物流：${scoreOf(shipScore)}`,
]

export const detailShops: Record<Platform, DetailShop> = {
  tb: { facts: sellerScores },
  jd: { name: ({ shopName }) => shopName || '京东自营', facts: sellerScores },
  pdd: {
    facts: ({ descScore = '', serviceScore = '', shipScore = '' }) => [
      `描述：${descScore}   服务：${serviceScore}   物流：${shipScore}`,
    ],
  },
  dy: {
    facts: ({ descScore, serviceScore = '', shipScore = '', logisticsInfo }) => [
      descScore && `商品：${descScore}分   商家：${serviceScore}分   物流：${shipScore}分`,
      logisticsInfo,
    ],
  },
  vip: { hasWideLogo: true },
  idleFish: {
    name: ({ isFishShop }) => (isFishShop ? '鱼小铺' : '个人'),
    facts: ({ isFishShop, userFishShopGrade = 0 }) => [isFishShop ? `等级：l${userFishShopGrade}` : ''],
  },
}
