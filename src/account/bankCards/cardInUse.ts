import type { BankCard } from '#/services/account/WithdrawService.ts'

/** What the user has picked: the id of a card, or the number of one that was just added. */
export type PickedCard = BankCard['id'] | BankCard['bankNoFull']

/** The card that the user has picked, else the newest default, else the first. */
export function cardInUse(
  cards: BankCard[] = [],
  mark: 'isDefault' | 'extractDefault',
  picked: PickedCard | undefined,
) {
  const isPicked = ({ id, bankNoFull }: BankCard) => id === picked || bankNoFull === picked
  return cards.find(isPicked) ?? cards.findLast((card) => card[mark]) ?? cards[0]
}
