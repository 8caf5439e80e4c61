/*
 * Binds an `AddressForm` to its fields and a save button. An id in the arguments makes it an edit,
 * which changes both the title and the request that `save` sends.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AddressFields } from './AddressFields.tsx'
import { AddressForm } from './AddressForm.ts'

/** Takes a new address or changes one, and closes with true then. */
export function CreateAddressPage({ args }: { args: ArgumentsOf<'/createAddress'> }) {
  const close = useClose()
  const form = usePageState(() => new AddressForm(args))
  // `save` gives false for a gap or a refusal, so the page stays open with the draft. The true
  // passed to `close` tells `AddressListState` that its list is out of date.
  return (
    <PageFrame
      topBar={<BuildAppBar title={form.id ? '编辑收货地址' : '新建收货地址'} />}
      bottomButton={
        <BottomSafeButton label="保存" icon="check" onTap={async () => (await form.save()) && close(true)} />
      }
    >
      <div className="h-full overflow-y-auto p-3">
        <AddressFields form={form} defaultLabel="设为默认地址" />
      </div>
    </PageFrame>
  )
}
