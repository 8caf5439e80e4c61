import * as v from 'valibot'
import { sharedLoad } from '#/lib/sharedLoad.ts'
import { apiGet } from '#/net/http.ts'
import { count, fenFromYuan, flag, listOf, maybe, needed, record, text } from '#/net/schema.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { brokerageUserRecord } from '#/store/brokerageUserRecord.ts'
import { SessionLoad } from './SessionLoad.ts'

/** What the user's orders will probably bring in rebates. */
const userFee = record({ today: fenFromYuan, month: fenFromYuan })

const feeTab = record({ title: text, platform: needed(text) })

/** What the orders on one platform bring. */
const platformFee = record({
  count,
  feeValue: fenFromYuan,
})

/** By platform; those without orders may be missing. */
const feeDetail = v.optional(v.record(v.string(), v.fallback(platformFee, { count: 0 })), {})

const noCommission = { brokeragePrice: 0, frozenPrice: 0 }

const balance = new SessionLoad(
  () => apiGet('/trade/brokerage-user/get', { data: maybe(brokerageUserRecord), needsSuccess: true }),
  (user = appGlobals.currentBrokerageUserRecord ?? noCommission) => {
    appGlobals.currentBrokerageUserRecord = user
  },
)

/** What the user's orders bring, and how much of it is there. */
export const earningsService = {
  /** Returns the commission as the server tells it, if it does. */
  refreshBrokerageUserRecord: sharedLoad(() => balance.run()),

  fetchUserFee: () => apiGet('/tk/user/fee', { data: userFee }),

  /** Whether an order has a red packet that the user can open. */
  fetchHasUnlockOrder: () => apiGet('/tk/user/hasUnlockOrder', { data: flag }),

  /** The platforms whose orders bring something. */
  fetchFeeTabs: () => apiGet('/tk/user/feetab', { data: listOf(feeTab) }),

  /** What the orders of a category and a period bring, by platform. `uid` is a friend of the user, or 0. */
  fetchFeeDetail: (cid: number, type: number, uid: number) =>
    apiGet('/tk/user/feedetail', { query: { type, uid, cid }, data: feeDetail }),
}
