/*
 * Shows addresses from an `AddressListState`, which also carries out the deletion and opens the
 * edit page. A card has two parts: the summary, a button that closes the page with that address as
 * its result, and a row of actions beneath it. Only the summary depends on `selectMode`; editing,
 * deleting and adding work in both modes. The list is drawn through the state's `addresses`
 * controller, so changes have to go through the state to appear here.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { MallAddress } from '#/services/mall/MallAddressService.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AddressListState } from './AddressListState.ts'
import { AddressSummary } from './AddressSummary.tsx'

/** The user's addresses as the mall shows them; `selectMode` lets one be chosen. */
export function MallAddressListPage({ args }: { args: ArgumentsOf<'/mallAddressListPage'> }) {
  // The result is the whole address that was tapped, not its id. Outside `selectMode` the summary
  // is disabled, so a tap on it can't close the page.
  const close = useClose()
  const state = usePageState(() => new AddressListState())

  // The state is asked to remove the address only after the user has confirmed. The address comes
  // from the card that was tapped, so no selection has to be kept between the tap and the answer.
  async function confirmDelete(address: MallAddress) {
    if (await showTipConfirmDialog('确定删除该地址吗？', { title: '提示', spends: true }))
      await state.remove(address)
  }

  return (
    <PageFrame
      topBar={<BuildAppBar title={args.selectMode ? '选择地址' : '收货地址'} />}
      bottomButton={
        <BottomSafeButton label="新建地址" height={44} onTap={() => state.edit('/mallAddressEditPage')} />
      }
    >
      <RefreshList
        controller={state.addresses}
        padding="10px 12px 0"
        emptyText="暂无收货地址"
        emptyIcon="location"
        itemBuilder={(_, address) => (
          <div className="mb-2.5 divide-y divide-line rounded-xl bg-surface px-4">
            <button
              type="button"
              disabled={!args.selectMode}
              className="w-full py-3.5 text-left enabled:active:opacity-60"
              onClick={() => close(address)}
            >
              <AddressSummary address={address} />
            </button>
            <div className="flex justify-end">
              <CardAction
                label="编辑"
                icon="edit"
                onTap={() => state.edit('/mallAddressEditPage', address)}
              />
              <CardAction label="删除" icon="trash" onTap={() => confirmDelete(address)} />
            </div>
          </div>
        )}
      />
    </PageFrame>
  )
}

/**
 * The negative right margin cancels the button's own right padding, so the label ends in line with
 * the card's content while the area for the finger reaches further. `min-h-11` keeps that area
 * 44px high on Tailwind's default scale.
 */
function CardAction({ label, icon, onTap }: { label: string; icon: IconName; onTap: () => void }) {
  return (
    <button
      type="button"
      className="-mr-2 ml-4 flex min-h-11 items-center gap-1 px-2 text-[13px] text-muted active:opacity-60"
      onClick={onTap}
    >
      <Icon name={icon} size={16} />
      {label}
    </button>
  )
}
