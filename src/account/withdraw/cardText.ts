/*
 * Labels a bank card in one line: the name ABC and the number 1234 give ABC(1234).
 */
import type { BankCard } from '#/services/account/WithdrawService.ts'

export function cardText({ bankName, bankNo }: BankCard): string {
  return `${bankName}(${bankNo})`
}
