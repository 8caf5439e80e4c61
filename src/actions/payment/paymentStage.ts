import { table } from '#/lib/table.ts'

/**
 * How far a payment has come, whatever it is for and whoever takes the money.
 *
 * opened: nothing is under way, the user may pay.
 * handedOver: another app or the server is taking the money, such as WeChat or the wallet.
 * checking: the user is back from the app without a result, and the server is asked for it.
 * refused: the money was not taken; the user may try again.
 * paid, closed: final.
 */
export type PaymentStage = 'opened' | 'handedOver' | 'checking' | 'refused' | 'paid' | 'closed'

/** `cancelled`: by the user, or the payment could not be started. `returned`: back from the app without a result. */
export type PaymentEvent = 'handedOver' | 'cancelled' | 'returned' | 'refused' | 'paid' | 'closed'

type Moves = Partial<Record<PaymentEvent, PaymentStage>>

const settled: Moves = { paid: 'paid', closed: 'closed' }
const underWay: Moves = { ...settled, cancelled: 'opened', refused: 'refused' }

/** Events that a stage does not list change nothing: they come twice, too late, or before a try to pay. */
const moves: Record<PaymentStage, Moves> = {
  opened: { ...settled, handedOver: 'handedOver' },
  handedOver: { ...underWay, returned: 'checking' },
  checking: underWay,
  refused: { ...settled, handedOver: 'handedOver' },
  paid: {},
  closed: {},
}

export function nextStage(stage: PaymentStage, event: PaymentEvent): PaymentStage {
  return moves[stage][event] ?? stage
}

/** Whether the user has to wait: a second payment could be one too many. */
export function isUnderWay(stage: PaymentStage): boolean {
  return stage === 'handedOver' || stage === 'checking'
}

/** The result codes of the apps; any other code is a refusal. */
const alipayAnswers: Record<string, PaymentEvent> = table({
  9000: 'paid',
  6001: 'cancelled',
  // Alipay doesn't know the result yet.
  8000: 'returned',
  6004: 'returned',
})
const weChatAnswers: Record<string, PaymentEvent> = { 0: 'paid', [-2]: 'cancelled' }

export function alipayEvent(resultStatus: string | number): PaymentEvent {
  return alipayAnswers[resultStatus] ?? 'refused'
}

export function weChatEvent(errCode: number): PaymentEvent {
  return weChatAnswers[errCode] ?? 'refused'
}
