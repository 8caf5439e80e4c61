import type { BankCard } from '#/services/account/WithdrawService.ts'

/** The card that is used until the user picks another: the newest default, else the first. */
export function usualCard(cards: BankCard[] = [], mark: 'isDefault' | 'extractDefault') {
  return cards.findLast((card) => card[mark]) ?? cards[0]
}
