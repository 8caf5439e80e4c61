/*
 * Draws a channel as a radio row with its picture, its title or card, and its discount. What is
 * chosen lives in the page state, so the rows agree on a single choice.
 */
import { observer } from 'mobx-react-lite'
import { RadioRow } from '#/ui/form/RadioRow.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { addBankCard } from '../bankCards/addBankCard.ts'
import { BankLogo } from '../bankCards/BankLogo.tsx'
import { CardName } from '../bankCards/CardName.tsx'
import type { CashierPageState } from './CashierPageState.ts'
import type { PayChannel } from './payChannels.ts'

interface PayChannelRowProps {
  state: CashierPageState
  channel: PayChannel
}

const anyCard = <Icon name="creditCard" size={26} colour="var(--main)" />

/** One way to pay; a tap chooses it. Who has no card yet is led to where they can add one. */
export const PayChannelRow = observer(function PayChannelRow({ state, channel }: PayChannelRowProps) {
  const { cards } = state
  const { title, picture, way } = channel
  // Only a list that has loaded as empty counts as lacking a card. While the cards are loading or
  // have failed, a tap just chooses the channel.
  const lacksCard = way === 'bankBind' && cards.status === 'empty'
  const card = way === 'bankBind' ? state.card : undefined
  const discount = state.discountOf(channel)

  // The channel is chosen before the page for a new card opens, so it stays chosen if the user
  // returns without one. A new card is picked by its full number, since its id isn't known here,
  // and is found once the reloaded list contains it.
  async function choose() {
    state.choose(channel)
    if (!lacksCard) return
    const added = await addBankCard(cards)
    if (added) state.chooseCard(added)
  }

  return (
    <RadioRow
      isChosen={channel === state.channel}
      picture={
        <span className="grid size-7 shrink-0 place-items-center">
          {picture && <AssetPicture name={picture} width={28} />}
          {!picture && (card ? <BankLogo cardNumber={card.bankNoFull} otherwise={anyCard} /> : anyCard)}
        </span>
      }
      mark={lacksCard ? <Icon name="chevronRight" size={16} colour="var(--muted)" /> : undefined}
      onTap={choose}
    >
      <span className="flex flex-wrap items-center gap-x-2 gap-y-0.5">
        {card ? <CardName card={card} /> : title}
        {discount > 0 && (
          <span className="rounded bg-main/10 px-1.5 py-0.5 text-main text-xs">立减￥{discount / 100}</span>
        )}
      </span>
    </RadioRow>
  )
})
