/*
 * Collects the courier and the parcel number for goods sent back. The page state holds both values
 * and sends them; the page shows them and, after success, decides where to go. It returns to the
 * detail page of this return if that lies directly beneath, and otherwise puts one in its own
 * place, so the user ends at the return either way.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { useClose, useEntry, useReplace } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { FieldRow } from '#/ui/form/FieldRow.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SettingsList } from '#/ui/settings/SettingsList.tsx'
import { SettingsSection } from '#/ui/settings/SettingsSection.tsx'
import { SettingsTile } from '#/ui/settings/SettingsTile.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { MallAfterSaleReturnDeliveryPageState } from './MallAfterSaleReturnDeliveryPageState.ts'

/** How the user has sent the goods back. */
export const MallAfterSaleReturnDeliveryPage = observer(function MallAfterSaleReturnDeliveryPage({
  args: { id },
}: {
  args: ArgumentsOf<'/mallAfterSaleReturnDeliveryPage'>
}) {
  // This page's own entry, needed to find its neighbour in the stack.
  const entry = useEntry()
  const close = useClose()
  const replace = useReplace()
  const state = usePageState(() => new MallAfterSaleReturnDeliveryPageState(id))

  async function submit() {
    // The state has dealt with a missing company or number by now, so false only has to keep the
    // page open.
    if (!(await state.submitReturnDelivery())) return
    showToast('填写退货成功')
    // Where the page of the return lies beneath, it has reloaded already.
    const { open } = navigatorContext
    // With the list, the detail page and this page open, `indexOf` gives 2 and `below` is the
    // entry at 1. If this is the lowest entry, or no longer in the stack, the index is negative
    // and `below` is undefined, which leads to `replace`.
    const below = open[open.indexOf(entry) - 1]
    // The id is compared too, since a detail page beneath could belong to another return.
    if (below?.name === '/mallAfterSaleDetailPage' && below.args.id === id) close()
    else replace('/mallAfterSaleDetailPage', { id })
  }

  return (
    <PageFrame topBar={<BuildAppBar title="退货物流" />}>
      <SettingsList>
        <SettingsSection>
          <SettingsTile title="物流公司" value={state.companyText} onTap={() => state.chooseCompany()} />
          <FieldRow className="min-h-[52px] gap-3 px-4 text-[15px] [&_input]:text-right">
            <span className="shrink-0">物流单号</span>
            <BuildInputField
              value={state.number}
              label="物流单号"
              hint="请填写物流单号"
              onChange={(text) => {
                state.number = text
              }}
            />
          </FieldRow>
        </SettingsSection>
        <div className="mt-4">
          <AppButton label="提交" cornerRadius={24} onTap={submit} />
        </div>
      </SettingsList>
    </PageFrame>
  )
})
