/*
 * One form serves both adding and changing an address. The `AddressForm`, built from the route's
 * arguments, holds the values, `AddressFields` edits them, and the buttons call `save` or
 * `remove`. Both reach `finish` only when the form's own method of that name gives a truthy
 * result; otherwise the page stays open and closes with nothing.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { AddressFields } from './AddressFields.tsx'
import { AddressForm } from './AddressForm.ts'

/** The mall's form for an address, which can also delete it. It closes with true when something has changed. */
export function MallAddressEditPage({ args }: { args: ArgumentsOf<'/mallAddressEditPage'> }) {
  const close = useClose()
  const form = usePageState(() => new AddressForm(args))
  // An id of 0 stands for an address that isn't stored yet. It picks the title and the toast after
  // saving, and leaves out the button for deleting.
  const isNew = form.id === 0

  const finish = (message: string) => {
    showToast(message)
    close(true)
  }
  async function save() {
    if (await form.save()) finish(isNew ? '添加成功' : '修改成功')
  }
  async function remove() {
    // Without a confirmation the method ends here, before the form is asked to delete anything.
    if (!(await showTipConfirmDialog('确定要删除该地址吗？', { title: '提示', spends: true }))) return
    if (await form.remove()) finish('删除成功')
  }

  return (
    <PageFrame topBar={<BuildAppBar title={isNew ? '新建地址' : '编辑地址'} />}>
      <div className="flex h-full flex-col gap-3 overflow-y-auto p-3 pb-[calc(var(--inset-bottom)+12px)]">
        <AddressFields form={form} defaultLabel="设为默认" />
        <div className="mt-3" />
        <AppButton label="保存" height={44} onTap={save} />
        {!isNew && (
          <button
            type="button"
            className="h-11 shrink-0 rounded-xl border border-line text-danger active:bg-fill"
            onClick={remove}
          >
            删除地址
          </button>
        )}
      </div>
    </PageFrame>
  )
}
