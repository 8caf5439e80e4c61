import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import { fenFromYuan, maybe, record, type Schema, text } from '#/net/schema.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { payConfig } from '#/store/payConfig.ts'
import { getAccessToken } from '#/store/session.ts'

/** The numbers by which the server knows the ways to pay for a membership. */
const payTypes = { alipay: 1, wechat: 2, bank: 3, bankBind: 4 }

export type PayWay = keyof typeof payTypes

/** The membership that is paid for. */
export interface MembershipOrder {
  rechargeId: string
  platform: string
  /** 0: for a year. */
  type: number
  /** For whom; null for the user. */
  uid: number | null
}

/** All texts, "" where they are missing. */
const texts = <Key extends string>(...keys: Key[]) =>
  v.optional(record(Object.fromEntries(keys.map((key) => [key, text])) as Record<Key, typeof text>), {})

const coupon = v.optional(record({ coupon: fenFromYuan }), {})

/** Starts a payment. The reply has what the payment app or page needs to go on with it. */
function payment<Data>(way: PayWay, data: Schema<Data>) {
  return (order: MembershipOrder, bankId: number | null = null) =>
    apiPost('/pay/channel', {
      agreesBySuccess: true,
      body: { ...order, from: 'app', payType: payTypes[way], bankId },
      data,
    })
}

/** Payments for memberships. */
export const payApi = {
  /** Keeps the previous settings when the request fails. For guests nothing is requested. */
  async loadPayConfig() {
    if (!(await getAccessToken())) return
    const config = await apiGet('/app/pay/config', { data: maybe(payConfig), needsSuccess: true })
    if (config) appGlobals.payConfig = config
  },

  /** What is taken off the price. */
  async fetchRechargeCoupon(rechargeId: string, platform: string) {
    const body = { rechargeId, platform }
    const { coupon: fen } = await apiPost('/recharge/coupon', { body, data: coupon })
    return fen ?? 0
  },

  /** Fails for users who can't buy a membership this way. */
  submitPayBind: (way: PayWay) =>
    apiGet('/pay/bind', { query: { payType: payTypes[way] }, agreesBySuccess: true }),

  startAlipayPayment: payment('alipay', texts('payInfo')),
  /** The reply is an order signed for WeChat. */
  startWeChatPayment: payment('wechat', v.optional(record({}), {})),
  /** `code` "1": `url` is the payment page of the bank. */
  startBankPayment: payment('bank', texts('code', 'url', 'localOrderId')),
  /** The bank sends a code to the phone of the card; without an order there is nothing to confirm. */
  startCardPayment: payment('bankBind', texts('localOrderId', 'bizSn')),

  /** Reports the address at which the payment page of a bank has ended. */
  submitRechargeResult: (orderId: string, result: string) =>
    apiPost('/recharge/result', { body: { orderId, result } }),
}
