/*
 * Shows the user's points history as a paged list. The paging hook asks the wallet service for one
 * page at a time, and the refresh list renders each loaded record as a row. The title is built
 * from the same configurable points alias that the rows use.
 */
import { observer } from 'mobx-react-lite'
import { walletService } from '#/services/mall/WalletService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BuildPointsLogItem } from './BuildPointsLogItem.tsx'

/** What has brought the user points, and what they have spent them on. */
export const IntegralListPage = observer(function IntegralListPage() {
  const records = usePagedList((page) => walletService.fetchPointRecordPage(page))
  return (
    <PageFrame
      topBar={<BuildAppBar title={`${appGlobals.pointsAlias}明细`} />}
      backgroundColor="linear-gradient(var(--glow), var(--page) 280px)"
    >
      <RefreshList
        controller={records}
        padding={8}
        itemBuilder={(_, record) => <BuildPointsLogItem record={record} />}
      />
    </PageFrame>
  )
})
