import { pause } from '#/lib/timers.ts'
import { isLoginMissing } from '#/net/RequestFailure.ts'
import type { PaymentEvent } from './paymentStage.ts'

const mostTries = 5
const betweenTries = 2000

/**
 * Asks the server until a payment is settled, five times at most, then returns 'refused'. `ask` returns undefined
 * while the server waits for the money; a lost reply counts as that. Returns undefined once `ended` has aborted, and
 * fails when a login is missing.
 */
export async function askForPayment(
  ask: () => Promise<PaymentEvent | undefined>,
  ended: AbortSignal,
): Promise<PaymentEvent | undefined> {
  for (let tries = 1; ; tries++) {
    const event = await ask().catch((error) => {
      if (isLoginMissing(error) && !ended.aborted) throw error
    })
    if (ended.aborted) return undefined
    if (event) return event
    if (tries === mostTries) return 'refused'
    if (!(await pause(ended, betweenTries))) return undefined
  }
}
