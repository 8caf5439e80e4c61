import type { Outcome } from '#/actions/payment/FollowedPayment.ts'
import { newsOfAlipay } from '#/actions/payment/paymentStage.ts'
import { readWeChatPayment } from '#/actions/payment/readWeChatPayment.ts'
import { alipayPay } from '#/bridge/alipay.ts'
import { openOutside } from '#/bridge/appLauncher.ts'
import { wechatPay } from '#/bridge/weChat.ts'
import { parseJson } from '#/net/json.ts'

/** Hands a payment to an app, with what the server has prepared for that. */
export type HandOver = (content: string) => Promise<Outcome>

const notHandedOver: Outcome = { news: 'released', told: '支付失败' }
const unreadable: Outcome = { news: 'released', told: '支付参数异常' }

/** WeChat answers later, if at all. */
export const payByWeChat: HandOver = async (content) => {
  const payment = readWeChatPayment(parseJson(content))
  if (!payment) return unreadable
  return (await wechatPay(payment)) ? {} : notHandedOver
}

export const payByAlipay: HandOver = async (content) => {
  if (!content) return unreadable
  if (content.startsWith('http')) return payOnWebPage(content)
  const status = await alipayPay(content)
  if (status === undefined) return notHandedOver
  const news = newsOfAlipay(status)
  return { news, told: { released: '用户取消支付', refused: '支付未完成' }[news as string] }
}

/** Who is on that page after three seconds is heard of when they come back. */
async function payOnWebPage(address: string): Promise<Outcome> {
  if (!(await openOutside(address))) return notHandedOver
  await new Promise((resolve) => setTimeout(resolve, 3000))
  return document.hidden ? {} : { news: 'returned' }
}
