/*
 * Shows the user's bank cards in a sheet with a button for a new one above them. Both ways end
 * alike: the choice goes to the caller through `onChosen`, then the picker closes itself. The
 * caller keeps the list and acts on the choice; nothing is remembered here.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { BankCard } from '#/services/account/WithdrawService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { addBankCard } from './addBankCard.ts'
import { BankLogo } from './BankLogo.tsx'
import { CardName } from './CardName.tsx'
import type { PickedCard } from './cardInUse.ts'

interface BankCardPickerProps {
  /**
   * While this has no value the list is empty, but a new card can still be added.
   */
  cards: LoadedValue<BankCard[]>
  onChosen: (card: PickedCard) => void
  /** What a new card is for. */
  newCard?: ArgumentsOf<'/addCard'>
}

/** Offers the user's cards, and the way to a new one. */
export const BankCardPicker = observer(function BankCardPicker(props: BankCardPickerProps) {
  const { cards, onChosen, newCard } = props
  const close = useClose()

  async function addCard() {
    const added = await addBankCard(cards, newCard)
    // Without a new card the caller hears nothing and its choice stays as it was, yet the picker
    // closes all the same.
    if (added) onChosen(added)
    close()
  }

  function choose({ id }: BankCard) {
    // Only the id is handed over, not the card, so the caller has to find the card by it.
    onChosen(id)
    close()
  }

  return (
    <div className="flex min-h-0 flex-col divide-y divide-line pb-(--inset-bottom)">
      <button
        type="button"
        className="flex items-center gap-2 p-5 text-left active:opacity-60"
        onClick={addCard}
      >
        <Icon name="plus" size={28} colour="var(--main)" />
        <span className="flex-1">添加新的银行卡</span>
        <Icon name="chevronRight" size={14} />
      </button>
      <ul className="h-[150px] divide-y divide-line overflow-y-auto">
        {cards.value?.map((card) => (
          <li key={card.id}>
            <button
              type="button"
              className="flex min-h-12 w-full items-center gap-2 px-5 text-left active:bg-fill"
              onClick={() => choose(card)}
            >
              <BankLogo cardNumber={card.bankNoFull} />
              <CardName card={card} />
            </button>
          </li>
        ))}
      </ul>
    </div>
  )
})
