import { pause } from '#/navigator/usePageState.ts'
import type { PaymentNews } from './paymentStage.ts'

const mostTries = 5
const betweenTries = 2000

/**
 * Asks for a payment until it is settled, five times at most. `ask` brings nothing as long as the server waits
 * for the money; a lost reply counts as that. Answers nothing when `ended` has aborted meanwhile.
 */
export async function askForPayment(
  ask: () => Promise<PaymentNews | undefined>,
  ended: AbortSignal,
): Promise<PaymentNews | undefined> {
  for (let tries = 1; ; tries++) {
    const news = await ask().catch(() => undefined)
    if (ended.aborted) return undefined
    if (news) return news
    if (tries === mostTries) return 'refused'
    if (!(await pause(ended, betweenTries))) return undefined
  }
}
