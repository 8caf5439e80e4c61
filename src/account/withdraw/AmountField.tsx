/*
 * Edits the withdrawal amount while the page state decides what the text may become. An edit goes
 * to the state, and the result is read back from there. Where it differs from the typed text, the
 * input element is corrected directly.
 */
import { observer } from 'mobx-react-lite'
import type { ChangeEvent } from 'react'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import type { CashWithdrawPageState } from './CashWithdrawPageState.ts'

interface AmountFieldProps {
  state: CashWithdrawPageState
  hint: string
}

export const AmountField = observer(function AmountField({ state, hint }: AmountFieldProps) {
  function edit(text: string, event?: ChangeEvent<HTMLInputElement>) {
    // Without an event or a reported selection, the caret counts as standing at the end.
    const caret = event?.target.selectionStart ?? text.length
    state.editAmount(text)
    // When an edit is refused or corrected, the caret keeps its distance from the end of the text.
    const place = caret + state.amount.length - text.length
    if (event && state.amount !== text) {
      event.target.value = state.amount
      // Has to follow the new value, since writing that moves the caret. Typing 5 after 12.34 puts
      // the caret at 6; the edit is refused, so the place is 6 + 5 - 6 = 5.
      event.target.setSelectionRange(place, place)
    }
  }

  return (
    <div className="mt-2 flex h-14 items-center gap-2 border-line border-b">
      <AssetPicture name="cash/rmb" colour="var(--text)" />
      <div className="flex h-full min-w-0 flex-1 font-semibold text-3xl **:placeholder:font-normal **:placeholder:text-base">
        <BuildInputField
          value={state.amount}
          hint={hint}
          label="提现金额"
          inputMode="decimal"
          onChange={edit}
        />
      </div>
    </div>
  )
})
