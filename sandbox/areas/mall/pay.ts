/*
 * Shows pay orders and pays them through a channel. The wallet and mock channels pay at once,
 * while wx_app and alipay_app leave the order open and reply with a text for the application. That
 * text holds a receipt made by receiptOf, and receiveMoney later reads the account and the order
 * back from it.
 */
import { Hono } from 'hono'
import type { Account } from '../../accounts/Account.ts'
import { allAccounts } from '../../accounts/accounts.ts'
import { balanceOf, bookMoney } from '../../accounts/ledgers.ts'
import { findPayOrder, type PayOrder, payOnce, payStatus } from '../../accounts/mall/payOrders.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { ok, refuse } from '../../reply.ts'

/** Takes money for whatever has a pay order. */
export const pay = new Hono<SignedIn>()

pay.use('/order/*', signedIn)
pay.use('/channel/*', signedIn)

pay.get('/order/get', (context) => {
  const order = findPayOrder(context.var.account, Number(context.req.query('id')))
  return ok(context, order && { ...order, appId: 1 })
})

pay.get('/channel/get-enable-code-list', (context) =>
  ok(context, ['wallet', 'mock', 'alipay_app', 'wx_app', 'wx_lite']),
)

pay.post('/order/submit', async (context) => {
  const { id, channelCode } = await context.req.json<{ id: number; channelCode: string }>()
  const { account } = context.var
  const order = findPayOrder(account, id)
  if (!order) return refuse(context, '支付订单不存在')
  if (order.status === payStatus.paid) return refuse(context, '支付订单已支付')
  if (order.status === payStatus.closed) return refuse(context, '支付订单已关闭')
  // The table stands further down, which works because it is read only when a request arrives,
  // after the whole module has loaded.
  const submit = channels[channelCode]
  if (!submit) return refuse(context, '支付渠道不存在')
  // The wallet channel books the money without looking at the balance, so it has to be checked
  // here. Nothing is awaited between the check and the booking.
  if (channelCode === 'wallet' && balanceOf(account) < order.price) return refuse(context, '余额不足')
  return ok(context, submit(order, account))
})

const channels: Record<string, (order: PayOrder, account: Account) => object> = {
  wallet(order, account) {
    // The minus sign makes it an expense: an order with a price of 500 books -500.
    bookMoney(account, '订单支付', -order.price)
    payOnce(order, '余额支付')
    return { status: payStatus.paid }
  },
  mock(order) {
    payOnce(order, '模拟支付')
    return { status: payStatus.paid }
  },
  wx_app: (order, account) => ({
    status: payStatus.open,
    displayContent: JSON.stringify(forWeChat(order, account)),
  }),
  alipay_app: (order, account) => ({ status: payStatus.open, displayContent: forAlipay(order, account) }),
}

/** What the application passes to WeChat and Alipay. */
export const forWeChat = (order: PayOrder, account: Account) => ({
  appid: 'wx-sandbox',
  partnerid: '1900000001',
  prepayid: receiptOf('wx', order, account),
  package: 'Sign=WXPay',
  noncestr: 'sandbox',
  timestamp: String(Math.trunc(Date.now() / 1000)),
  sign: 'sandbox',
})

export const forAlipay = (order: PayOrder, account: Account) =>
  `app_id=2021&out_trade_no=${receiptOf('ali', order, account)}&sign=sandbox`

const channelNames: Record<string, string> = { wx: '微信支付', ali: '支付宝支付' }

function receiptOf(channel: string, order: PayOrder, account: Account) {
  // Channel wx, account 3 and order 12 give wx-3-12. The pattern in receiveMoney expects this
  // form, so the two must change together.
  return `${channel}-${account.id}-${order.id}`
}

/** Called when WeChat or Alipay has taken the money. `handedOver` is what the application passed to them. */
export function receiveMoney(handedOver: string) {
  // The pattern finds the receipt anywhere in the text, so it reads both the JSON for WeChat and
  // the query string for Alipay. Without a match accountId is undefined, Number turns it into NaN,
  // and no account is found.
  const [, channel = '', accountId, orderId] = /(wx|ali)-(\d+)-(\d+)/.exec(handedOver) ?? []
  const account = allAccounts().find(({ id }) => id === Number(accountId))
  if (account) payOnce(findPayOrder(account, Number(orderId)), channelNames[channel] ?? '')
}
