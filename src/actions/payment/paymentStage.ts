import { table } from '#/net/table.ts'

/**
 * How far a payment has come, whatever it is for and whoever takes the money.
 *
 * opened: nothing is under way, the user may pay.
 * handedOver: someone else has it, such as WeChat or the wallet.
 * askedFor: the user is back without an answer, and the server is asked what has become of it.
 * refused: nobody has the money; the user may try again.
 * paid, closed: this is how it ends.
 */
export type PaymentStage = 'opened' | 'handedOver' | 'askedFor' | 'refused' | 'paid' | 'closed'

/** What can be heard of a payment. `released`: it never got on its way, or the user has called it off. */
export type PaymentNews = 'handedOver' | 'released' | 'returned' | 'refused' | 'paid' | 'closed'

type Moves = Partial<Record<PaymentNews, PaymentStage>>

const settled: Moves = { paid: 'paid', closed: 'closed' }
const underWay: Moves = { ...settled, released: 'opened', refused: 'refused' }

/** News that are not named change nothing: they come twice, too late, or nobody has tried to pay. */
const moves: Record<PaymentStage, Moves> = {
  opened: { ...settled, handedOver: 'handedOver' },
  handedOver: { ...underWay, returned: 'askedFor' },
  askedFor: underWay,
  refused: { ...settled, handedOver: 'handedOver' },
  paid: {},
  closed: {},
}

export function nextStage(stage: PaymentStage, news: PaymentNews): PaymentStage {
  return moves[stage][news] ?? stage
}

/** Whether the user has to wait: a second payment could be one too many. */
export function isUnderWay(stage: PaymentStage): boolean {
  return stage === 'handedOver' || stage === 'askedFor'
}

/** What the apps of others answer; any other word of theirs is a refusal. */
const alipayAnswers: Record<string, PaymentNews> = table({
  9000: 'paid',
  6001: 'released',
  // Alipay doesn't know itself yet.
  8000: 'returned',
  6004: 'returned',
})
const weChatAnswers: Record<string, PaymentNews> = { 0: 'paid', [-2]: 'released' }

export function newsOfAlipay(resultStatus: string | number): PaymentNews {
  return alipayAnswers[resultStatus] ?? 'refused'
}

export function newsOfWeChat(errCode: number): PaymentNews {
  return weChatAnswers[errCode] ?? 'refused'
}
