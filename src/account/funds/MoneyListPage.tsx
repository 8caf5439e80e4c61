import type { ArgumentsOf } from '#/navigator/routes.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BrokerageRecordItem } from './BrokerageRecordItem.tsx'

/** The kinds of records in the list: rewards of orders, withdrawals and others. */
const bizTypes = [1, 2, 16, 17, 19, 20, 25, 26]

/** What has come into the user's commission and what has left it. */
export function MoneyListPage({ args }: { args: ArgumentsOf<'/moneyList'> }) {
  const { status = null } = args
  const records = usePagedList((page) =>
    brokerageService.fetchBrokerageRecordPage(page, { bizTypes, status }),
  )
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
