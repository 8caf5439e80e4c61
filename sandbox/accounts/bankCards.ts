import { nextId } from '../nextId.ts'
import type { Account } from './Account.ts'

export interface BankCard {
  id: number
  bankName: string
  bankNoFull: string
  phone: string
  /** What it is good for. A card may be known and yet be bound for neither. */
  isForWithdrawals: boolean
  isForPayments: boolean
}

/** Bank and type of a card, by its first digits. */
const banks: [digits: string, name: string, type: 'DEBIT' | 'CREDIT'][] = [
  ['6217', '中国建设银行', 'DEBIT'],
  ['6222', '中国工商银行', 'DEBIT'],
  ['6228', '中国农业银行', 'DEBIT'],
  ['6214', '招商银行', 'DEBIT'],
  ['6225', '招商银行', 'CREDIT'],
  ['6259', '中国光大银行', 'CREDIT'],
]

export function bankOf(bankNo: string) {
  const bank = banks.find(([digits]) => bankNo.startsWith(digits))
  return bank && { bankName: bank[1], cardType: bank[2] }
}

export const bankNames = [...new Set(banks.map(([, name]) => name))]

/** Binds a card for one purpose; one that is known already serves both from then on. */
export function bindCard(account: Account, bankNoFull: string, phone: string, purpose: Partial<BankCard>) {
  const known = account.cards.find((card) => card.bankNoFull === bankNoFull)
  if (known) return Object.assign(known, { phone }, purpose)
  const id = nextId(account.cards)
  const bankName = bankOf(bankNoFull)?.bankName ?? ''
  account.cards.push({
    id,
    bankName,
    bankNoFull,
    phone,
    isForWithdrawals: false,
    isForPayments: false,
    ...purpose,
  })
}

/** The cards of a user who has bound one for withdrawals and pays with another. */
export function ownCards(phone: string): BankCard[] {
  return [['6217000010012345678', true, false] as const, ['6222020200112233445', false, true] as const].map(
    ([bankNoFull, isForWithdrawals, isForPayments], index) => ({
      id: index + 1,
      bankName: bankOf(bankNoFull)?.bankName ?? '',
      bankNoFull,
      phone,
      isForWithdrawals,
      isForPayments,
    }),
  )
}
