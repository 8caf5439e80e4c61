/*
 * Shows the bank card in use, or a text in its place that depends on how the loading of the cards
 * stands. A tap opens the picker, except after a failed loading, when it takes the next step for
 * that failure. A chosen card goes to the page state, which then also switches the payout to the
 * bank.
 */
import { observer } from 'mobx-react-lite'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { useNextStep } from '#/ui/list/useNextStep.ts'
import { BankCardPicker } from '../bankCards/BankCardPicker.tsx'
import { BankLogo } from '../bankCards/BankLogo.tsx'
import { CardName } from '../bankCards/CardName.tsx'
import type { CashWithdrawPageState } from './CashWithdrawPageState.ts'

/** The card that the money goes to; a tap offers others. */
export const PayoutCard = observer(function PayoutCard({ state }: { state: CashWithdrawPageState }) {
  const { card, cards } = state
  // The retry is handed over only together with a failure.
  const nextStep = useNextStep(cards.failure, cards.failure && (() => cards.retry()))
  // Looked up only while no card is in use.
  const missing = { loading: '', ready: '', failed: nextStep.label, empty: '添加银行卡' }
  const offerCards = () =>
    showBottomSheet(
      <BankCardPicker
        cards={cards}
        onChosen={(chosen) => state.chooseCard(chosen)}
        newCard={{ bindBankType: 'cash_page' }}
      />,
    )
  // Keyed by the loading status, so React mounts a new button whenever that changes.
  return (
    <button
      type="button"
      key={cards.status}
      className="relative ml-auto flex min-h-11 min-w-0 items-center gap-1 text-muted active:opacity-60"
      onClick={() => (cards.status === 'failed' ? nextStep.go() : offerCards())}
    >
      {card && <BankLogo cardNumber={card.bankNoFull} width={50} height={30} />}
      {card ? <CardName card={card} /> : missing[cards.status]}
      <Icon name="chevronRight" size={16} />
    </button>
  )
})
