import { day, hour, timeText } from '../../times.ts'
import { goodsPerPlatform } from '../platforms/goods.ts'
import { isUnder } from './categories.ts'
import { type Spu, spuOf } from './spus.ts'

/** Of every ten articles five are in a flash sale, bought by groups, or had for points; one is in two of them. */
const kinds = {
  seckill: { type: 1, name: '限时秒杀', places: [1, 4] },
  combination: { type: 3, name: '多人拼团', places: [2, 4] },
  point: { type: 9, name: '积分兑换', places: [3, 6] },
}

export type ActivityKind = keyof typeof kinds

const twoHours = 2 * hour
const endOfRound = () => (Math.floor(Date.now() / twoHours) + 1) * twoHours

/** The last minutes of an activity come round every two hours; one in nine is over. */
function endOf(spuId: number): number {
  return spuId % 9 === 0 ? Date.now() - day : endOfRound() + (spuId % 3) * 20 * twoHours
}

function isIn(kind: ActivityKind, spuId: number) {
  return kinds[kind].places.includes(spuId % 10)
}

/** An activity is named after its goods. */
const activityIdOf = (kind: ActivityKind, spuId: number) => spuId * 10 + kinds[kind].type

export function activityOf(kind: ActivityKind, id: number) {
  const spu = spuOf(Math.floor(id / 10))
  return spu && isIn(kind, spu.id) && activityIdOf(kind, spu.id) === id ? replies[kind](spu) : undefined
}

/** All of one kind, for lists. */
export function activitiesOf(kind: ActivityKind) {
  return Array.from({ length: goodsPerPlatform / 5 }, (_, index) => 100_000 + index)
    .filter((spuId) => isIn(kind, spuId))
    .flatMap((spuId) => activityOf(kind, activityIdOf(kind, spuId)) ?? [])
}

/** The last specification is never part of it, if there are others. */
function offersOf({ skus }: Spu) {
  return skus.length > 1 ? skus.slice(0, -1) : skus
}

function common(kind: ActivityKind, spu: Spu) {
  const stock = offersOf(spu).reduce((sum, sku) => sum + Math.min(sku.stock, 20), 0)
  return {
    id: activityIdOf(kind, spu.id),
    spuId: spu.id,
    name: spu.name,
    picUrl: spu.picUrl,
    originPrice: spu.price,
    marketPrice: spu.marketPrice,
    salesCount: spu.salesCount,
    stock,
    totalStock: stock + (spu.id % 60),
    status: 0,
  }
}

const part = (price: number, percent: number) => Math.max(Math.round((price * percent) / 100), 1)

const replies = {
  seckill: (spu: Spu) => ({
    ...common('seckill', spu),
    seckillPrice: part(spu.price, 60),
    unitName: '件',
    totalLimitCount: [5, 0, 4, 0][spu.id % 4],
    singleLimitCount: [2, 3, 0, 0][spu.id % 4],
    endTime: timeText(Math.min(endOf(spu.id), endOfRound())),
    products: offersOf(spu).map((sku) => ({
      skuId: sku.id,
      stock: Math.min(sku.stock, 20),
      seckillPrice: part(sku.price, 60),
    })),
  }),
  combination: (spu: Spu) => ({
    ...common('combination', spu),
    combinationPrice: part(spu.price, 75),
    userSize: 2 + (spu.id % 3),
    endTime: endOf(spu.id),
    products: offersOf(spu).map((sku) => ({
      skuId: sku.id,
      stock: Math.min(sku.stock, 20),
      combinationPrice: part(sku.price, 75),
    })),
  }),
  /** Half of them cost points alone. */
  point: (spu: Spu) => {
    const cash = (price: number) => (spu.id % 20 < 10 ? 0 : part(price, 20))
    const points = (price: number) => Math.ceil(price / 100) * 10
    return {
      ...common('point', spu),
      spuName: spu.name,
      point: points(spu.price),
      price: cash(spu.price),
      salesShowType: spu.id % 3,
      endTime: timeText(endOf(spu.id) + day),
      products: offersOf(spu).map((sku) => ({
        skuId: sku.id,
        stock: Math.min(sku.stock, 20),
        count: spu.id % 2,
        price: cash(sku.price),
        point: points(sku.price),
      })),
    }
  },
}

interface RewardActivity {
  id: number
  name: string
  productScope: number
  productScopeValues: number[]
  rules: { description: string }[]
  /** What it takes off so many pieces that cost so much. */
  off: (sum: number, pieces: number) => number
}

const reward = (
  id: number,
  name: string,
  category: number,
  rules: string[],
  off: RewardActivity['off'],
): RewardActivity => ({
  id,
  name,
  productScope: 3,
  productScopeValues: [category],
  rules: rules.map((description) => ({ description })),
  off,
})

/** Whoever buys enough of certain goods gets something off. */
export const rewardActivities = [
  reward(1, '居家满减', 9, ['满99元减10元', '满199元减30元'], (sum) => {
    if (sum >= 19_900) return 3000
    return sum >= 9900 ? 1000 : 0
  }),
  reward(2, '囤货季 满三件打八折 全场零食坚果饮品参加', 6, ['满3件打8折'], (sum, pieces) =>
    pieces >= 3 ? part(sum, 20) : 0,
  ),
  reward(3, '数码满减', 7, ['满1000元减80元，送运费险'], (sum) => (sum >= 100_000 ? 8000 : 0)),
]

/** The activities that goods are part of, as their page shows them. */
export function activitiesOfSpu(spu: Spu) {
  const own = (['seckill', 'combination'] as const).filter((kind) => isIn(kind, spu.id))
  const rewards = rewardActivities.filter(({ productScopeValues }) =>
    productScopeValues.some((category) => isUnder(category, spu.categoryId)),
  )
  return [
    ...own.map((kind) => ({
      id: activityIdOf(kind, spu.id),
      type: kinds[kind].type,
      name: kinds[kind].name,
    })),
    ...rewards.map(({ id, name }) => ({ id, type: 5, name })),
  ]
}

/** Of every ten articles two cost less at the moment, one for members. */
export function promotionsOf(spu: Spu) {
  const promotionType = { 5: 4, 7: 6 }[spu.id % 10]
  return spu.skus.map((sku) => ({
    id: sku.id,
    ...(promotionType && { promotionType, promotionPrice: part(sku.price, 88), promotionId: 1 }),
  }))
}
