/*
 * Fills the shared code dialog with the amount, the card and the masked phone number that the code
 * went to. The dialog is handed the caller's confirm function, so this component holds no state
 * and makes no payment request of its own.
 */
import { maskPhoneNumber } from '#/lib/masks.ts'
import type { Fen } from '#/lib/money.ts'
import type { BankCard } from '#/services/account/WithdrawService.ts'
import { BankCodeDialog } from '../bankCards/BankCodeDialog.tsx'
import { BankLogo } from '../bankCards/BankLogo.tsx'
import { CardName } from '../bankCards/CardName.tsx'
import { Amount } from './Amount.tsx'

/**
 * The amount and card are for display. Confirm receives nothing but the code, so the caller must
 * already have tied it to the payment.
 */
interface JoinMemberPayDialogProps {
  amount: Fen
  card: BankCard
  confirm: (code: string) => Promise<void>
}

/** Has the user confirm a payment from their card, and closes with true once the money has gone. */
export function JoinMemberPayDialog({ amount, card, confirm }: JoinMemberPayDialogProps) {
  return (
    <BankCodeDialog confirm={confirm} refusal="支付失败，余额不足">
      <div className="mt-4 mb-5 text-center">
        <p>加盟会员</p>
        <Amount fen={amount} className="mt-1 text-[26px] text-main" />
      </div>
      <div className="flex items-center gap-2">
        <span className="mr-auto shrink-0 text-muted">支付方式</span>
        <BankLogo cardNumber={card.bankNoFull} />
        <CardName card={card} />
      </div>
      <p className="mt-4 mb-5 text-muted">已向您{maskPhoneNumber(card.phone)}的手机号发送验证码</p>
    </BankCodeDialog>
  )
}
