import type { BankCard } from '#/services/account/WithdrawService.ts'

/** The bank and the number of a card. Where there is little room, only the bank's name is cut. */
export function CardName({ card }: { card: BankCard }) {
  return (
    <span className="flex min-w-0">
      <span className="truncate">{card.bankName}</span>
      <span className="shrink-0">({card.bankNo})</span>
    </span>
  )
}
