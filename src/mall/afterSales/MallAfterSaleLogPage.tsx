/*
 * Fetches the log entries of one return and shows them as a timeline that can be pulled down to
 * refresh. `DataListView` covers loading, failure and an empty log, so the builder deals only with
 * entries that are there. Their order is kept as the service gives it.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { afterSaleService } from '#/services/mall/AfterSaleService.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { Timeline } from '../records/Timeline.tsx'

/** What has become of a return so far. */
export function MallAfterSaleLogPage({ args: { id } }: { args: ArgumentsOf<'/mallAfterSaleLogPage'> }) {
  // The entries name their time `createTime`, while `Timeline` expects `time`; the builder maps
  // one to the other and passes on nothing but that and the content.
  const log = useLoadedValue(() => afterSaleService.fetchAfterSaleLogList(id))
  return (
    <PageFrame topBar={<BuildAppBar title="售后进度" />}>
      <DataListView
        controller={log}
        loadingCentred
        emptyText="暂无进度信息"
        contentBuilder={(entries) => (
          <PullRefreshWrapper onRefresh={() => log.refresh()}>
            <div className="m-3 rounded-xl bg-surface p-4">
              <Timeline entries={entries.map(({ content, createTime }) => ({ content, time: createTime }))} />
            </div>
          </PullRefreshWrapper>
        )}
      />
    </PageFrame>
  )
}
