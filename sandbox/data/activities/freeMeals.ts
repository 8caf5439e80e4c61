import type { MealSignup } from '../../accounts/freeMeals.ts'
import { hour } from '../../times.ts'
import { nearestCity } from '../cities.ts'
import { scatter } from '../platforms/goods.ts'

/** A meal of which a shop pays a part back, for so many people. Money is in fen, the share in hundredths of a percent. */
export interface MealActivity {
  poiEventId: string
  planActivityType?: string
  userMaxCommission: number
  userRatio: number
  totalInventory: number
  /** How many others have signed up for it. */
  taken: number
}

const kitchens = [
  ['川渝小馆', 'hotpot'],
  ['一碗好面', 'noodles'],
  ['堡堡工坊', 'burger'],
  ['半日咖啡', 'coffee'],
  ['茶言物语', 'tea'],
  ['鲜果时光', 'fruit'],
  ['老街坊牛肉粉', 'noodles'],
  ['深夜食堂·炭火烤肉与冰啤酒专门店', 'hotpot'],
] as const
const streets = ['人民路店', '大学城店', '万象城店', '滨江店', '火车站店']

/** A shop that the application has to leave out. */
const adultShop = '夜色成人用品'

/** The shops with free meals around a place. Small towns have few, and some have none. */
export function mealShopsAround(longitude: number, latitude: number) {
  const city = nearestCity(longitude, latitude)
  const code = city?.cityCode ?? 0
  const count = ['北京', '上海', '深圳', '广州', '杭州', '成都'].includes(city?.name ?? '')
    ? 38
    : scatter(code) % 14
  return Array.from({ length: count }, (_, number) => mealShop(code, number))
}

export type MealShop = ReturnType<typeof mealShop>

function mealShop(city: number, number: number) {
  const chance = scatter(city + number)
  const [kitchen, kind] = kitchens[chance % kitchens.length] ?? kitchens[0]
  const metres = 180 + (chance % 4800)
  return {
    id: `${city}-${number}`,
    name: `${number % 13 === 7 ? adultShop : kitchen}(${streets[(chance >> 3) % streets.length]})`,
    picture: number % 9 === 4 ? '' : `/pictures/goods/${kind}-${chance % 9}.svg`,
    metres,
    activities: Array.from({ length: 1 + (number % 3) }, (_, place) => mealActivity(city, number, place)),
  }
}

function mealActivity(city: number, shop: number, place: number): MealActivity {
  const chance = scatter(city + shop * 3 + place + 7)
  const totalInventory = [1, 5, 10, 20][chance % 4] ?? 1
  return {
    poiEventId: `bwc-${city}-${shop}-${place}`,
    // As happens, some don't say whether they need a review.
    ...(chance % 11 > 0 && { planActivityType: place % 2 === 0 ? '1' : '2' }),
    userMaxCommission: 800 + (chance % 18) * 100,
    userRatio: 3000 + (chance % 9) * 500,
    totalInventory,
    taken: chance % 5 === 0 ? totalInventory : Math.floor((totalInventory * (chance % 7)) / 10),
  }
}

/** What has become of former sign-ups: one has lapsed without an order. */
const pasts: { daysAgo: number; isCancelled?: boolean; isOrdered?: boolean }[] = [
  { daysAgo: 1 },
  { daysAgo: 4, isOrdered: true },
  { daysAgo: 9, isCancelled: true },
  { daysAgo: 16, isOrdered: true },
]

export function pastMeals(): MealSignup[] {
  const shops = mealShopsAround(116.4, 39.9)
  return pasts.flatMap(({ daysAgo, isCancelled, isOrdered }, place) => {
    const { name = '', picture = '', activities = [] } = shops[place * 4 + 2] ?? {}
    const applyTime = Date.now() - daysAgo * 24 * hour
    return activities.slice(0, 1).map(({ taken, totalInventory, ...activity }) => ({
      userEventId: `${applyTime}${place}`,
      planActivityType: '',
      ...activity,
      mobile: '13800138000',
      poiName: name,
      poiPicture: picture,
      applyTime,
      expireTime: applyTime + hour / 2,
      isCancelled,
      orderTime: isOrdered ? applyTime + hour / 4 : undefined,
    }))
  })
}
