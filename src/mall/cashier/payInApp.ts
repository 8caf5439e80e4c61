import type { PaymentOutcome } from '#/actions/payment/FollowedPayment.ts'
import { alipayEvent, type PaymentEvent } from '#/actions/payment/paymentStage.ts'
import { readWeChatPayment } from '#/actions/payment/readWeChatPayment.ts'
import { alipayPay } from '#/bridge/alipay.ts'
import { openOutside } from '#/bridge/appLauncher.ts'
import { wechatPay } from '#/bridge/weChat.ts'
import { parseJson } from '#/lib/json.ts'

/** Opens an app with a payment. `content` comes from the server and holds what the app needs. */
export type PayInApp = (content: string) => Promise<PaymentOutcome>

const notHandedOver: PaymentOutcome = { event: 'cancelled', message: '支付失败' }
const unreadable: PaymentOutcome = { event: 'cancelled', message: '支付参数异常' }
const alipayWords: Partial<Record<PaymentEvent, string>> = {
  cancelled: '用户取消支付',
  refused: '支付未完成',
}

/** The result comes later through `onWeChatResponse`, if at all. */
export const payByWeChat: PayInApp = async (content) => {
  const payment = readWeChatPayment(parseJson(content))
  if (!payment) return unreadable
  return (await wechatPay(payment)) ? {} : notHandedOver
}

export const payByAlipay: PayInApp = async (content) => {
  if (!content) return unreadable
  if (content.startsWith('http')) return payOnWebPage(content)
  const status = await alipayPay(content)
  if (status === undefined) return notHandedOver
  const event = alipayEvent(status)
  return { event, message: alipayWords[event] }
}

/** If the phone still shows that page after three seconds, the cashier checks the payment when the user returns. */
async function payOnWebPage(address: string): Promise<PaymentOutcome> {
  if (!(await openOutside(address))) return notHandedOver
  await new Promise((resolve) => setTimeout(resolve, 3000))
  return document.hidden ? {} : { event: 'returned' }
}
