import { askUserMeanwhile } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'

/** Asks whoever may have spent something already. A tap beside the question leaves it open. */
export function askToSpendAgain(question: string): Promise<boolean> {
  return askUserMeanwhile(() =>
    showTipConfirmDialog(question, {
      confirmText: '继续',
      dismissible: false,
      spends: true,
      restBefore: 1500,
    }),
  )
}
