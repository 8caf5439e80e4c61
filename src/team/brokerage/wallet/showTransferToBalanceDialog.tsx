/*
 * Opens a dialog with one amount field and resolves to the raw text typed in it. Nothing is
 * checked or converted here; that is left to the caller.
 */
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { DialogAnswers } from '#/ui/dialogs/DialogAnswers.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'

/** Asks how many yuan to transfer to the balance. Returns what the user has typed; undefined if they cancel. */
export function showTransferToBalanceDialog(): Promise<string | undefined> {
  return showAppDialog<string>(<TransferToBalanceDialog />, { dismissible: true })
}

function TransferToBalanceDialog() {
  // What is passed to close becomes the dialog's answer, whether it comes from the confirm button
  // or from submitting the field.
  const close = useClose()
  // Starts empty, and confirming at once answers with '', which is not the same as the undefined
  // of a cancelled dialog.
  const [amount, setAmount] = useState('')
  return (
    <div className="text-center">
      <h2 className="font-semibold text-lg">转余额</h2>
      <p className="mt-2 mb-4 text-muted">将您的佣金转到余额中继续消费</p>
      <div className="flex h-12 items-center gap-1 rounded-lg border border-line px-3 text-left text-base focus-within:border-main">
        ￥
        <BuildInputField
          value={amount}
          hint="请输入金额"
          inputMode="decimal"
          autoComplete="off"
          height={46}
          clearable
          onChange={setAmount}
          onSubmit={close}
        />
      </div>
      <DialogAnswers onYes={() => close(amount)} />
    </div>
  )
}
