/*
 * Lists the addresses and lets the user choose, add, change or delete one. The page only draws and
 * passes taps on: `AddressListState` asks the server and loads the list again after each change.
 * Creating and editing share the route `/createAddress`; without an address the form's id is 0 and
 * saving creates one, with an address its id makes saving an update.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { SwipeRow } from '#/ui/list/SwipeRow.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AddressListState } from './AddressListState.ts'
import { AddressSummary } from './AddressSummary.tsx'

/** The user's addresses. A tap on one closes the page, which gives the address to the page that opened it. */
export function AddressListPage() {
  const close = useClose()
  const state = usePageState(() => new AddressListState())
  // Choosing and editing are two buttons side by side, since a button must not contain another. A
  // tap on the pencil therefore doesn't also close the page with that address.
  return (
    <PageFrame
      topBar={<BuildAppBar title="地址管理" />}
      bottomButton={
        <BottomSafeButton label="新建收货地址" icon="location" onTap={() => state.edit('/createAddress')} />
      }
    >
      <RefreshList
        controller={state.addresses}
        padding="10px 12px 0"
        emptyIcon="location"
        itemBuilder={(_, address) => (
          <div className="mb-2.5 overflow-hidden rounded-xl bg-surface">
            <SwipeRow
              actions={[
                {
                  label: '设为默认',
                  icon: 'star',
                  className: 'bg-main text-on-main',
                  // Sends the whole address with `defaultStatus` set to true. The marks in the
                  // list are not changed in place but come from the server with the next load.
                  onTap: () => state.makeDefault(address),
                },
                { label: '删除', icon: 'trash', onTap: () => state.remove(address) },
              ]}
            >
              <div className="flex items-center">
                <button
                  type="button"
                  className="min-w-0 flex-1 p-4 pr-0 text-left active:opacity-60"
                  onClick={() => close(address)}
                >
                  <AddressSummary address={address} spaced />
                </button>
                <button
                  type="button"
                  aria-label="编辑"
                  className="self-stretch px-4 text-muted active:opacity-60"
                  onClick={() => state.edit('/createAddress', address)}
                >
                  <Icon name="edit" size={20} />
                </button>
              </div>
            </SwipeRow>
          </div>
        )}
      />
    </PageFrame>
  )
}
