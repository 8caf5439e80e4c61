/*
 * Fetches the banks through a loaded value, which the list view uses as its controller; rows are
 * built from the fetched array.
 */
import { withdrawService } from '#/services/account/WithdrawService.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'

/** The banks whose debit cards can be bound. */
export function SupportBankListPage() {
  // The rows are keyed by bank name, so the names in the fetched list have to differ from each
  // other. An empty list gives an empty element here, without a message of its own.
  const banks = useLoadedValue(withdrawService.fetchSupportedBanks)
  return (
    <PageFrame
      topBar={<BuildAppBar title="支持银行" />}
      backgroundColor="linear-gradient(var(--glow), var(--page) 280px)"
    >
      <DataListView
        controller={banks}
        loadingCentred
        contentBuilder={(supported) => (
          <ul className="h-full divide-y divide-line overflow-y-auto pb-(--inset-bottom)">
            {supported.map(({ bankName }) => (
              <li key={bankName} className="truncate px-7.5 py-3.5 text-[15px] text-muted">
                {bankName}
              </li>
            ))}
          </ul>
        )}
      />
    </PageFrame>
  )
}
