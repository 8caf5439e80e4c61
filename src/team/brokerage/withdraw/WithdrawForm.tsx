/*
 * Draws the withdrawal form and drives its submission. The chosen method decides which detail rows
 * appear, and choosing, typing and submitting go through the page state, which also clears the
 * fields after success. Only then does a dialog offer to start another withdrawal or to look at
 * the records.
 */
import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { ChoiceDialog, showCustomDialog } from '#/ui/dialogs/ChoiceDialog.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { ChoiceRow, FormRow } from './FormRow.tsx'
import type { MallBrokerageWithdrawPageState } from './MallBrokerageWithdrawPageState.ts'
import { OptionSheet } from './OptionSheet.tsx'
import { PayeeDetailRow } from './PayeeDetailRow.tsx'

/** The method, the amount and the details that the method needs. */
export const WithdrawForm = observer(function WithdrawForm({
  state,
}: {
  state: MallBrokerageWithdrawPageState
}) {
  // Undefined until a method is chosen; the form then has no detail rows.
  const { method } = state

  async function submit() {
    // On false the user stays on the filled form; a check that failed has already shown its toast.
    if (!(await state.submitBrokerageWithdraw())) return
    const answer = await showCustomDialog(
      <ChoiceDialog
        title="操作成功"
        message="您的提现申请已成功提交"
        firstChoice="继续提现"
        secondChoice="查看记录"
      />,
    )
    // 1 is the second choice, 查看记录. Any other answer leaves the user on the emptied form, ready
    // for the next request.
    if (answer === 1) openWithdrawals()
  }

  // The button is disabled while a picture uploads, since its address would still be missing from
  // the request, and it is busy, with another label, while a request is being sent. The method
  // sheet gets offeredMethods through a function, so the methods are read after the config has
  // loaded.
  return (
    <section className="rounded-2xl bg-surface px-4 pb-4">
      <ChoiceRow
        label="提现至"
        value={method?.label}
        hint="请选择提现方式"
        onTap={() =>
          showBottomSheet(
            <OptionSheet
              title="选择提现方式"
              controller={state.config}
              options={() => state.offeredMethods}
              chosen={method?.value}
              onChoose={(chosen) => state.chooseMethod(chosen)}
            />,
          )
        }
      />
      <FormRow label="提现金额">
        <span className="text-lg">￥</span>
        <BuildInputField
          value={state.amount}
          hint="请输入提现金额"
          label="提现金额"
          inputMode="decimal"
          autoComplete="off"
          height={44}
          clearable
          onChange={(amount) => state.editAmount(amount)}
        />
      </FormRow>
      {method?.details.map((name) => (
        <PayeeDetailRow key={name} state={state} name={name} />
      ))}
      <div className="mt-5">
        <AppButton
          label={state.submitting ? '提交中...' : '确认提现'}
          height={44}
          cornerRadius={22}
          enabled={!state.payeeCodes.areUploading}
          isBusy={state.submitting}
          spends
          onTap={submit}
        />
      </div>
    </section>
  )
})

/** Opens all withdrawals on the wallet page. */
export function openWithdrawals() {
  // Type 2 is what makes the wallet page start on its withdrawals tab.
  void pushNamedRoute('/mallBrokerageWalletPage', { type: 2 })
}
