/*
 * Adds a row under the channels that opens a sheet with the user's cards. The card picked there
 * goes to the page state, which also switches to paying by card. After a failed load the same row
 * shows the reason and takes the next step instead.
 */
import { observer } from 'mobx-react-lite'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { useNextStep } from '#/ui/list/useNextStep.ts'
import { BankCardPicker } from '../bankCards/BankCardPicker.tsx'
import type { CashierPageState } from './CashierPageState.ts'

/** Offers the user's other cards, or a retry when the cards have failed to load. */
export const ChangeCard = observer(function ChangeCard({ state }: { state: CashierPageState }) {
  const { cards } = state
  const offerCards = () =>
    showBottomSheet(<BankCardPicker cards={cards} onChosen={(card) => state.chooseCard(card)} />)
  const nextStep = useNextStep(cards.failure, cards.failure && (() => cards.retry()))
  // The hook above has to run before this return, as React needs the same hooks on every render.
  if (cards.status === 'loading' || cards.status === 'empty') return null
  const hasFailed = cards.status === 'failed'
  return (
    <button
      type="button"
      className="flex -mt-2 min-h-11 w-full items-center justify-between pr-4 pl-14 text-left text-muted text-xs active:bg-fill"
      onClick={() => (hasFailed ? nextStep.go() : offerCards())}
    >
      {hasFailed ? `${cards.failure?.text}，${nextStep.label}` : '换卡支付(暂不支持信用卡)'}
      <Icon name="chevronRight" size={14} />
    </button>
  )
})
