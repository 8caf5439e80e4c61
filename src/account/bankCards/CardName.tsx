import type { BankCard } from '#/services/account/WithdrawService.ts'

/** A card as users know theirs; where it is narrow, the number stays whole. */
export function CardName({ card }: { card: BankCard }) {
  return (
    <span className="flex min-w-0">
      <span className="truncate">{card.bankName}</span>
      <span className="shrink-0">({card.bankNo})</span>
    </span>
  )
}
