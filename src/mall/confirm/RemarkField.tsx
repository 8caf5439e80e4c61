/*
 * Edits the order's remark, with the text held in the page state rather than in the component.
 */
import { observer } from 'mobx-react-lite'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import type { MallOrderConfirmPageState } from './MallOrderConfirmPageState.ts'

export const RemarkField = observer(function RemarkField({ state }: { state: MallOrderConfirmPageState }) {
  return (
    <div className="flex shrink-0 items-center gap-3 rounded-xl bg-surface px-4">
      <span className="rounded-sm bg-main/10 px-1.5 py-0.5 text-main text-xs">备注</span>
      <BuildInputField
        value={state.remark}
        label="备注"
        hint="选填，请输入备注信息"
        maxLength={20}
        height={48}
        onChange={(remark) => {
          // The field reads its value from `state.remark`, so typed text has to be written back
          // here. The input is limited to 20 characters.
          state.remark = remark
        }}
      />
    </div>
  )
})
