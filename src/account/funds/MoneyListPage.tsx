import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { brokerageService } from '#/services/account/BrokerageService.ts'
import type { BrokerageRecord } from '#/services/account/brokerageRecords.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BrokerageRecordItem } from './BrokerageRecordItem.tsx'

/** What has come into the user's commission and what has left it. */
export function MoneyListPage({ args }: { args: ArgumentsOf<'/moneyList'> }) {
  const { records } = usePageState(() => new BrokerageRecordListState(args.status ?? null))
  return (
    <PageFrame topBar={<BuildAppBar title={args.title ?? '资金明细'} />}>
      <RefreshList
        controller={records}
        padding={8}
        itemBuilder={(_, record) => <BrokerageRecordItem record={record} />}
      />
    </PageFrame>
  )
}

/** Rewards of orders, withdrawals and what else the list tells of. */
const bizTypes = [1, 2, 16, 17, 19, 20, 25, 26]

class BrokerageRecordListState {
  readonly records: PagedListController<BrokerageRecord>

  constructor(status: number | null) {
    this.records = new PagedListController((page) =>
      brokerageService.fetchBrokerageRecordPage(page, { bizTypes, status }),
    )
  }

  start() {
    void this.records.refresh()
  }
}
