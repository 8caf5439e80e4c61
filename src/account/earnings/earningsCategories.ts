import { pushNamedRoute } from '#/navigator/stack.ts'

/** Whose earnings are shown: the user's own (0), or what a friend brings them. */
export interface Earner {
  /** Undefined for a friend whom the server has not named. */
  uid: number | undefined
  /** The earnings from friends lead to their orders. */
  clickable?: boolean
}

export interface EarningsCategory {
  title: string
  /** The number that the server knows it by. */
  cid: number
  /** Earnings of settled orders are the user's already; all others are an estimate. */
  isSettled?: boolean
  /** Lists one by one what a platform brings. */
  openDetails?: (platform: string) => unknown
}

const openOrders = (platform: string) => pushNamedRoute('/orderList', { platform })

export const overview: EarningsCategory = { title: '总览', cid: 1 }
const fromFriends: EarningsCategory = {
  title: '粉丝',
  cid: 4,
  openDetails: (platform) => pushNamedRoute('/orderList', { platform, ofFriends: true }),
}

export const earningsCategories: EarningsCategory[] = [
  overview,
  { title: '自购', cid: 2, openDetails: openOrders },
  fromFriends,
  { title: '已结算', cid: 6, isSettled: true, openDetails: () => pushNamedRoute('/moneyList') },
]

/** The lists of orders and payments are the user's own: what a friend brings leads nowhere. */
export function detailsOf(category: EarningsCategory, { uid, clickable }: Earner) {
  const hasDetails = category === fromFriends ? clickable : uid === 0
  return hasDetails ? category.openDetails : undefined
}

const months = [
  { name: '本月', type: 3 },
  { name: '上月', type: 4 },
]
const days = [
  { name: '今日', type: 1 },
  { name: '近7日', type: 6 },
]

/** `type` is the number that the server knows a period by. */
export function periodsOf(category: EarningsCategory) {
  return category === overview ? months : [...months, ...days]
}
