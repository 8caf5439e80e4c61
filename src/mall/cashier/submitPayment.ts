import type { Outcome } from '#/actions/payment/FollowedPayment.ts'
import { failureText, isLoginMissing, isRefusal, refusalText } from '#/net/RequestFailure.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { leadToLogin } from '#/ui/leadToLogin.ts'
import type { PayChannel } from './payChannels.ts'
import { newsOfPayOrder } from './payOrderNews.ts'

/** Asks the server for a payment. Brings what an app needs to take it, or what has become of it already. */
export async function submitPayment(
  payOrderId: number,
  { code, failure, handOver }: PayChannel,
): Promise<Outcome & { content?: string }> {
  const failed: Outcome = { news: 'released', told: failure }
  try {
    const { status, displayContent } = await tradeOrderService.submitPayOrder(payOrderId, code)
    if (handOver) return { content: displayContent }
    return newsOfPayOrder({ status }) === 'paid' ? { news: 'paid' } : failed
  } catch (error) {
    // Without a reply the money may have gone all the same.
    if (!isRefusal(error)) return handOver ? failed : { news: 'returned' }
    if (await leadToLogin(error)) return { news: 'released' }
    if (isLoginMissing(error)) return { news: 'released', told: failureText(error) }
    // What has been paid or closed meanwhile is refused, too.
    const order = await tradeOrderService.fetchPayOrder(payOrderId).catch(() => undefined)
    const news = newsOfPayOrder(order)
    return news ? { news } : { news: 'released', told: refusalText(failure, error) }
  }
}
