/*
 * Draws one payout as a row that acts as a radio button. The choice is not kept here but in the
 * page state shared by the rows, so choosing one clears the mark on the others. The row of the
 * bank also holds a PayoutCard, which has a tap of its own.
 */
import { observer } from 'mobx-react-lite'
import { Icon } from '#/ui/icons/Icon.tsx'
import { SelectionMark } from '#/ui/icons/SelectionMark.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import type { CashWithdrawPageState } from './CashWithdrawPageState.ts'
import { PayoutCard } from './PayoutCard.tsx'
import type { PayoutDetails } from './payouts.ts'

interface PayoutRowProps {
  state: CashWithdrawPageState
  details: PayoutDetails
  /** When the money arrives and what that costs. */
  fee: string
}

/** One way to withdraw the money; a tap chooses it. */
export const PayoutRow = observer(function PayoutRow({ state, details, fee }: PayoutRowProps) {
  const { payout, title, picture, hint } = details
  // Compares identity, which works because the state filters the payouts without copying them; a
  // copied object would never look chosen. The state falls back to the first offered payout, so a
  // row is marked before any tap.
  const isChosen = details === state.payout
  // The button stretches over the whole row and lies above the plain content. PayoutCard is
  // positioned too and comes later, so it stays on top and gets its own taps, and no button is
  // nested in another.
  return (
    <div className="relative flex min-h-[74px] items-center gap-3 py-3">
      {/* biome-ignore lint/a11y/useSemanticElements: a radio button of the browser keeps a state of its own */}
      <button
        type="button"
        role="radio"
        aria-checked={isChosen}
        aria-label={title}
        className="absolute inset-0"
        onClick={() => state.choosePayout(payout)}
      />
      <SelectionMark on={isChosen} />
      <div className="min-w-0 flex-1">
        <div className="flex min-h-7 flex-wrap items-center gap-x-1.5">
          {payout === 'wallet' && <Icon name="wallet" size={18} colour="var(--main)" />}
          {picture && <AssetPicture name={picture} width={16} />}
          <span className="shrink-0">{title}</span>
          {payout === 'bank' && <PayoutCard state={state} />}
        </div>
        <p className="mt-0.5 text-pretty text-muted text-xs">
          {hint ?? (
            <>
              预计<span className="text-main">{fee}</span>
            </>
          )}
        </p>
      </div>
    </div>
  )
})
