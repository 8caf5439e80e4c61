import { withdrawService } from '#/services/account/WithdrawService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { BankCodeDialog } from './BankCodeDialog.tsx'

/** A card that earnings can be paid to. */
export const bindWithdrawCard = cardBinding(
  withdrawService.bindWithdrawBankCard,
  withdrawService.confirmWithdrawBankBindRequest,
)

/** A card that the user can pay with. */
export const bindPayCard = cardBinding(
  withdrawService.bindPayBankCard,
  withdrawService.confirmPayBankBindRequest,
)

/**
 * Binds a card: the bank sends a code to the phone, and the user enters it. Returns whether the card is bound.
 * `failure` replaces the server's message when the bank can't be asked for a code.
 */
function cardBinding<Card extends { phone: string }, Binding>(
  bind: (card: Card) => Promise<Binding>,
  confirm: (code: string, binding: Binding) => Promise<void>,
) {
  return async (card: Card, failure?: string): Promise<boolean> => {
    const binding = (await askServer(() => bind(card), { insteadOfReason: failure })) as Binding | undefined
    if (!binding) return false
    const isBound = await showAppDialog<true>(
      <BankCodeDialog confirm={(code) => confirm(code, binding)} refusal="验证码不正确">
        <p className="mt-2.5 mb-7.5">
          <span className="text-muted">已发送验证码至</span> {card.phone}
        </p>
      </BankCodeDialog>,
    )
    return isBound === true
  }
}
