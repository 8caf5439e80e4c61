/*
 * Draws the input that fits one detail of the chosen method: a picture upload, a bank picker or a
 * text field. Text and bank go into the state's details by name, whereas the uploaded picture
 * lives in payeeCodes and joins them only at submission.
 */
import { observer } from 'mobx-react-lite'
import { PictureUploads } from '#/actions/upload/PictureUploads.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { ChoiceRow, FormRow } from './FormRow.tsx'
import type { MallBrokerageWithdrawPageState } from './MallBrokerageWithdrawPageState.ts'
import { OptionSheet } from './OptionSheet.tsx'
import { type PayeeDetail, payeeDetails } from './withdrawMethods.ts'

interface PayeeDetailRowProps {
  state: MallBrokerageWithdrawPageState
  name: PayeeDetail
}

/** The field for one detail that the chosen method needs. */
export const PayeeDetailRow = observer(function PayeeDetailRow({ state, name }: PayeeDetailRowProps) {
  // The text for a missing detail doubles as the field's hint; without one the hint is made from
  // the label.
  const { label, missingText } = payeeDetails[name]
  // The bank has a row of its own, as it is picked from a loaded list and stores the option's
  // value, not typed text.
  if (name === 'bankName') return <BankRow state={state} />
  return (
    <FormRow label={label}>
      {name === 'qrCodeUrl' ? (
        <div className="py-2">
          <PictureUploads pictures={state.payeeCodes} limit={1} label="上传收款码" cancellable />
        </div>
      ) : (
        <BuildInputField
          value={String(state.details[name] ?? '')}
          hint={missingText ?? `请输入${label}`}
          label={label}
          height={44}
          onChange={(text) => state.editDetail(name, text)}
        />
      )}
    </FormRow>
  )
})

const BankRow = observer(function BankRow({ state }: { state: MallBrokerageWithdrawPageState }) {
  const { banks, details } = state

  function showBankNameSheet() {
    // A sheet without rows would leave nothing to pick, so an empty list is answered with a toast.
    // In any other status the sheet opens and its list view follows the controller.
    if (banks.status === 'empty') return showToast('银行列表为空')
    return showBottomSheet(
      <OptionSheet
        title="选择银行"
        controller={banks}
        options={() => banks.value ?? []}
        chosen={details.bankName}
        onChoose={({ value }) => state.editDetail('bankName', value)}
      />,
    )
  }

  // The state stores the value, so the label is looked up in the loaded banks. A value of 0 is
  // found like any other; no match leaves the hint in place.
  return (
    <ChoiceRow
      label="提现银行"
      value={banks.value?.find(({ value }) => value === details.bankName)?.label}
      hint="请选择银行"
      onTap={showBankNameSheet}
    />
  )
})
