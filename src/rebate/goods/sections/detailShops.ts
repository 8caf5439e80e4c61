import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import type { Platform } from '#/services/platforms/platform.ts'

/** What the goods page of a platform shows of the shop. */
export interface DetailShop {
  name?: (goods: GoodsDetail) => string | undefined
  /** Stands before the name. */
  tag?: (goods: GoodsDetail) => string
  /** The logo of the platform stands before the name. */
  hasPlatformLogo?: boolean
  /** A line each; empty ones are left out. */
  facts?: (goods: GoodsDetail) => (string | undefined)[]
  hasWideLogo?: boolean
}

/** Shown for shops without a score. */
const usualScore = '4.8'
const scoreOf = (score = '') => (score === '' || score === '0' ? usualScore : score)
/** Some replies have a sum of five characters here. */
const descriptionScoreOf = (score = '') => (score.length === 5 ? usualScore : scoreOf(score))

/** The known scores in one line. */
function scoreLine(scores: Record<string, string | undefined>, unit = ''): string {
  const known = Object.entries(scores).filter(([, score]) => score)
  return known.map(([name, score]) => `${name}：${score}${unit}`).join('   ')
}

const sellerScores = ({ descScore, serviceScore, shipScore }: GoodsDetail) => [
  scoreLine({
    描述: descriptionScoreOf(descScore),
    卖家: scoreOf(serviceScore),
    物流: scoreOf(shipScore),
  }),
]

const serviceScores = ({ descScore, serviceScore, shipScore }: GoodsDetail) => ({
  描述: descScore,
  服务: serviceScore,
  物流: shipScore,
})

export const detailShops: Record<Platform, DetailShop> = {
  tb: { facts: sellerScores },
  jd: { name: ({ shopName }) => shopName || '京东自营', facts: sellerScores },
  pdd: { facts: (goods) => [scoreLine(serviceScores(goods))] },
  dy: {
    facts: ({ descScore, serviceScore, shipScore, logisticsInfo }) => [
      descScore && scoreLine({ 商品: descScore, 商家: serviceScore, 物流: shipScore }, '分'),
      logisticsInfo,
    ],
  },
  vip: { hasWideLogo: true },
  idleFish: {
    name: ({ isFishShop }) => (isFishShop ? '鱼小铺' : '个人'),
    facts: ({ isFishShop, userFishShopGrade = 0 }) => [isFishShop ? `等级：L${userFishShopGrade}` : ''],
  },
}

/** On pages that the operator lays out, some platforms show more. */
export const laidOutShops: Record<Platform, DetailShop> = {
  ...detailShops,
  jd: {
    tag: ({ isOwner }) => (isOwner ? '自营' : ''),
    facts: ({ goodsCommentShare: share, ...goods }) => [
      scoreLine({ ...serviceScores(goods), 好评率: share && `${share}%` }),
    ],
  },
  pdd: { ...detailShops.pdd, hasPlatformLogo: true },
}
