/*
 * Maps the numeric status of a return to its words, its step and whether it was refused, for the
 * card, the detail page and the head. An unknown status never throws: it gives an empty text, step
 * 0 and not refused.
 */
import { type AfterSaleRecord, afterSaleWay } from '#/services/mall/AfterSaleService.ts'

interface AfterSaleState {
  text: string
  /** The state in a sentence. */
  hint: string
  /** How far it has got, from 0 to 2. */
  step: number
  isRefused?: boolean
}

/**
 * The tabs of the list page filter by these same numbers, so a new state needs a place there too.
 */
const states: Record<number, AfterSaleState> = {
  10: { text: '申请中', hint: '您的售后申请已提交，等待商家处理', step: 0 },
  20: { text: '商家处理中', hint: '商家正在处理您的售后申请', step: 1 },
  30: { text: '待退货', hint: '商家已同意，请填写退货物流信息', step: 1 },
  40: { text: '待商家收货', hint: '退货已寄出，等待商家确认收货', step: 2 },
  50: { text: '已完成', hint: '售后已完成，退款已到账', step: 2 },
  61: { text: '商家拒绝', hint: '商家拒绝了您的售后申请', step: 2, isRefused: true },
  62: { text: '商家拒收', hint: '商家拒收了您的退货', step: 2, isRefused: true },
  63: { text: '管理员拒绝', hint: '管理员拒绝了您的售后申请', step: 2, isRefused: true },
}

/** `statusDescription`, the server's own words for the state, replaces ours. */
type Described = Pick<AfterSaleRecord, 'status' | 'statusDescription'>

export function afterSaleStatusText({ status, statusDescription }: Described): string {
  // `||` also passes over an empty description: status 30 with '' gives '待退货'.
  return statusDescription || (states[status]?.text ?? '')
}

export function afterSaleStatusHint({ status, statusDescription }: Described): string {
  return statusDescription || (states[status]?.hint ?? '')
}

export const afterSaleStepIndex = (status: number) => states[status]?.step ?? 0

export const isRefused = (status: number) => states[status]?.isRefused ?? false

/**
 * Every value but `refund` reads as a return of goods. `AfterSaleFields` finds a way by this text,
 * so the texts must stay distinct.
 */
export function wayText(way: number): string {
  return way === afterSaleWay.refund ? '仅退款' : '退款退货'
}
