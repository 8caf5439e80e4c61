import type { PaymentOutcome } from '#/actions/payment/FollowedPayment.ts'
import { failureText, isLoginMissing, isRefusal, refusalText } from '#/net/RequestFailure.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { leadToLogin } from '#/ui/leadToLogin.ts'
import type { MallPayChannel } from './mallPayChannels.ts'
import { payOrderEvent } from './payOrderEvent.ts'

/** Starts a payment on the server. Returns the `content` with which an app takes the money, or the result. */
export async function submitPayment(
  payOrderId: number,
  { code, failure, payInApp }: MallPayChannel,
): Promise<PaymentOutcome & { content?: string }> {
  const failed: PaymentOutcome = { event: 'cancelled', message: failure }
  try {
    const { status, displayContent } = await tradeOrderService.submitPayOrder(payOrderId, code)
    if (payInApp) return { content: displayContent }
    return payOrderEvent({ status }) === 'paid' ? { event: 'paid' } : failed
  } catch (error) {
    // Without a reply the server may have taken the money all the same.
    if (!isRefusal(error)) return payInApp ? failed : { event: 'returned' }
    if (await leadToLogin(error)) return { event: 'cancelled' }
    if (isLoginMissing(error)) return { event: 'cancelled', message: failureText(error) }
    // The server also refuses an order that has been paid or closed meanwhile.
    const order = await tradeOrderService.fetchPayOrder(payOrderId).catch(() => undefined)
    const event = payOrderEvent(order)
    return event ? { event } : { event: 'cancelled', message: refusalText(failure, error) }
  }
}
