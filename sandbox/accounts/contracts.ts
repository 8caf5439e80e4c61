/*
 * Signing only records the path of a PDF named after the invite code.
 */
import type { Account } from './Account.ts'

export const contractFile = (code: string) => `/contracts/contract-${code}.pdf`

export function signContract(account: Account) {
  account.contractPath = contractFile(account.inviteCode)
}
