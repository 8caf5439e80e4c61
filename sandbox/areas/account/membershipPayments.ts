/*
 * Makes membership orders and takes the payment by Alipay, WeChat, a bank page or a saved card.
 * `/pay/channel` hands over the first three in its reply. A card needs a second request: its order
 * is held in `waiting` under a random `bizSn` until `/pay/confirm` brings the texted code.
 * `waiting` lives in memory, so a restart drops open card payments. No `use` guards the routes, so
 * a new one must name `signedIn` itself.
 */
import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { findAccount } from '../../accounts/accounts.ts'
import { refusalOf, sendCode } from '../../accounts/login/smsCodes.ts'
import { type PayOrder, payOnce } from '../../accounts/mall/payOrders.ts'
import { orderMembership } from '../../accounts/membershipOrders.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { agree, decline, ok } from '../../reply.ts'
import { forAlipay, forWeChat } from '../mall/pay.ts'

/** Takes the money for paid memberships. */
export const membershipPayments = new Hono<SignedIn>()

/** The coupon counts with Alipay and on the bank's page. */
membershipPayments.get('/app/pay/config', signedIn, (context) =>
  ok(context, {
    alipay: 1,
    wechat: 1,
    bank: 1,
    bankBind: 1,
    ac: 1,
    wc: 0,
    bc: 1,
    bbc: 0,
    contractPreviewUrl: new URL('/contracts/membership.pdf', context.req.url).href,
    yeePaySuccUrl: new URL('/bank/paid', context.req.url).href,
    yeePayFailUrl: new URL('/bank/failed', context.req.url).href,
  }),
)

membershipPayments.post('/recharge/coupon', signedIn, (context) => ok(context, { coupon: 10 }))
membershipPayments.post('/recharge/result', signedIn, (context) => ok(context))
membershipPayments.get('/pay/bind', signedIn, (context) => agree(context))

interface PaymentRequest {
  payType: number
  rechargeId: string
  type: number
  /** Who is to have the membership; null: the user. */
  uid: number | null
  bankId: number | null
}

membershipPayments.post('/pay/channel', signedIn, async (context) => {
  const { account } = context.var
  const { payType, uid, bankId, ...purchase } = await context.req.json<PaymentRequest>()
  // Without a `uid` the user buys for themselves. An id that no account has gives no member, hence
  // no order and the same refusal as a package that can't be ordered.
  const member = uid ? findAccount(({ id }) => id === uid) : account
  const order = member && orderMembership(account, member, purchase)
  if (!order) return decline(context, '该套餐已下架')
  if (payType === 1) return agree(context, { payInfo: forAlipay(order, account) })
  if (payType === 2) return agree(context, forWeChat(order, account))
  const localOrderId = String(order.id)
  if (payType === 3) {
    const url = new URL(`/bank/pay/${order.id}`, context.req.url).href
    return agree(context, { code: '1', url, localOrderId })
  }
  // Whatever is not 1, 2 or 3 ends here as a card payment. The search covers the user's own cards
  // only.
  const card = account.cards.find(({ id }) => id === bankId)
  if (!card) return decline(context, '请选择银行卡')
  const bizSn = randomUUID()
  // The phone is kept with the order, so the code is later checked against the number it was sent
  // to, even if the card changes meanwhile.
  waiting.set(bizSn, { order, phone: card.phone })
  sendCode(card.phone, 3)
  return agree(context, { localOrderId, bizSn })
})

/** Payments from cards until the code has come that the bank has sent. */
const waiting = new Map<string, { order: PayOrder; phone: string }>()

membershipPayments.post('/pay/confirm', signedIn, async (context) => {
  const { code, bizSn = '', orderId } = await context.req.json<Record<string, string>>()
  const payment = waiting.get(bizSn)
  if (!payment || String(payment.order.id) !== orderId) return decline(context, '支付已失效，请重新提交')
  const refusal = refusalOf(payment.phone, 3, code)
  if (refusal) return decline(context, refusal)
  // Removed only once the code is accepted, so a wrong code leaves the payment open for another
  // try, and a second confirmation is declined. Nothing is awaited between `get` and `delete`, so
  // two requests at once can't both reach `payOnce`.
  waiting.delete(bizSn)
  payOnce(payment.order, '银行卡')
  return agree(context, { confirm: true })
})
