import { settings } from '#/settings.ts'
import { pretendedPhone } from './phonePlugin.ts'

/** What an outside app does with a payment, and what it says when the user is back. */
interface PretendedOutcome {
  /** When the server learns of the money, in milliseconds after the user is back; once for each entry. */
  arrivals: number[]
  alipay: string | Promise<never>
  weChat: number[]
}

const neverAnswers = new Promise<never>(() => {})

const outcomes = {
  paid: { arrivals: [0], alipay: '9000', weChat: [0] },
  refused: { arrivals: [], alipay: '4000', weChat: [-1] },
  cancelled: { arrivals: [], alipay: '6001', weChat: [-2] },
  /** The app doesn't know yet whether it has gone well. */
  late: { arrivals: [5000], alipay: '8000', weChat: [] },
  twice: { arrivals: [0, 0], alipay: '9000', weChat: [0, 0] },
  unanswered: { arrivals: [], alipay: neverAnswers, weChat: [] },
} satisfies Record<string, PretendedOutcome>

export type PretendedPayment = keyof typeof outcomes

/**
 * Stands in for a payment in WeChat or Alipay: `window.phone = { payment: 'late' }` chooses what
 * happens there. The sandbox knows from `order` what has been paid.
 */
export async function payInBrowser(order: string): Promise<PretendedOutcome> {
  const outcome: PretendedOutcome = outcomes[pretendedPhone().payment]
  await wait(1000)
  for (const arrival of outcome.arrivals) void wait(arrival).then(() => notifySandbox(order))
  document.dispatchEvent(new Event('visibilitychange'))
  return outcome
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds))

function notifySandbox(order: string) {
  return fetch(`${settings.serverOrigin}/testing/payments`, { method: 'POST', body: order })
}
