import { type Fen, formatCentsAsYuan, readAmount } from '#/lib/money.ts'
import type { BrokerageWithdrawal } from '#/services/team/BrokerageService.ts'
import { type PayeeDetail, payeeDetails, type WithdrawMethod } from './withdrawMethods.ts'

export type PayeeDetails = Partial<Record<PayeeDetail, string | number>>

interface WithdrawForm {
  /** In yuan, as the user has typed it. */
  amount: string
  method: WithdrawMethod | undefined
  details: PayeeDetails
}

/** A limit that has not loaded is left to the server. */
interface Limits {
  balance?: Fen
  minimum?: Fen
}

/** The request for the server, or a text that says what is wrong with the form. */
export function readWithdrawForm(form: WithdrawForm, limits: Limits): BrokerageWithdrawal | string {
  const { amount, method, details } = form
  const { balance = Number.POSITIVE_INFINITY, minimum = 0 } = limits
  if (!amount.trim()) return '请输入提现金额'
  const price = readAmount(amount)
  if (!price) return '请输入正确的金额'
  if (price > balance) return '超出可提现金额'
  if (price < minimum) return `最低提现金额 ${formatCentsAsYuan(minimum)} 元`
  if (!method) return '请选择提现方式'
  const withdrawal: BrokerageWithdrawal = { price, type: method.value }
  for (const name of method.details) {
    const value = details[name] ?? ''
    const detail = typeof value === 'string' ? value.trim() : value
    const { missingText } = payeeDetails[name]
    if (detail === '' && missingText) return missingText
    Object.assign(withdrawal, { [name]: detail })
  }
  return withdrawal
}
