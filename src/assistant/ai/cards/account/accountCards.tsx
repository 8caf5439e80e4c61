/*
 * Turns results about the wallet and about commission into account cards. The schemas already
 * convert amounts in fen to text, `card` passes what they read to the view, and the view adds
 * icons, labels and the page that a tap opens.
 */
import * as v from 'valibot'
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { fen, record, text } from '#/net/schema.ts'
import { amountText } from '../amountText.ts'
import { card } from '../card.tsx'
import { AccountCard } from './AccountCard.tsx'

/**
 * Has no `maybe`, unlike `amountText`, so a missing amount is left to `fen` and doesn't become ""
 * here.
 */
const amount = v.pipe(fen, v.transform(yuanText))

const wallet = record({
  balance: amount,
  freezePrice: amountText,
  totalRecharge: amountText,
  totalExpense: amountText,
})

/**
 * A `frozenPrice` that is missing reads as "", and its entry then drops out of the card.
 */
const brokerage = record({ brokeragePrice: amount, frozenPrice: amountText, inviteCode: text })

/** The user's money in the mall. */
export const walletCard = card(wallet, (money) => (
  <AccountCard
    title="我的钱包"
    entries={[
      ['wallet', '余额', money.balance],
      ['lock', '冻结', money.freezePrice],
      ['plusCircle', '累计充值', money.totalRecharge],
      ['minusCircle', '累计消费', money.totalExpense],
    ]}
    onTap={() => pushNamedRoute('/mallWalletPage')}
  />
))

/** What the user has earned. */
export const brokerageCard = card(brokerage, (money) => (
  <AccountCard
    title="分销佣金"
    entries={[
      ['dollar', '可用佣金', money.brokeragePrice],
      ['pauseCircle', '冻结佣金', money.frozenPrice],
      ['gift', '邀请码', money.inviteCode],
    ]}
    onTap={() => pushNamedRoute('/feePage')}
  />
))
