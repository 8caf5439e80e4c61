/*
 * Draws the tabs of a PriceProtectState and the purchases of the chosen one. Taps go back to the
 * state, as select for a tab and requestPriceProtect for a purchase, and the observer draws again
 * when the state changes. Nothing is kept here.
 */
import { observer } from 'mobx-react-lite'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { StateNotice } from '#/ui/list/StateNotice.tsx'
import { TabStrip } from '#/ui/tabs/TabStrip.tsx'
import type { PriceProtectState } from './PriceProtectState.ts'
import { ProtectRecordCard } from './ProtectRecordCard.tsx'

/** The user's purchases, by what has become of their price. They scroll with their page. */
export const ProtectRecords = observer(function ProtectRecords({ state }: { state: PriceProtectState }) {
  const { tab } = state
  // Without a chosen tab there is neither strip nor list, and the lines below can rely on having
  // one.
  if (!tab) return null
  // The list and its empty text come from the same tab, so they change together.
  const { records, emptyText } = tab
  return (
    <>
      <TabStrip
        spread
        labels={state.tabs.map(({ label }) => <span key={label}>{label}</span>)}
        selected={state.selected}
        onSelect={(index) => state.select(index)}
        indicator={{ height: 2.5 }}
        className="h-11"
        tabClass="px-3 text-muted transition-colors aria-selected:font-semibold aria-selected:text-main"
      />
      <DataListView
        controller={records}
        loadingCentred
        emptyView={
          <div className="py-8">
            <StateNotice icon="pulse" message={emptyText} />
          </div>
        }
        contentBuilder={(purchases) => (
          <ul className="space-y-2">
            {purchases.map((record) => (
              <li key={record.id}>
                <ProtectRecordCard record={record} onClaim={() => state.requestPriceProtect(record)} />
              </li>
            ))}
          </ul>
        )}
      />
    </>
  )
})
