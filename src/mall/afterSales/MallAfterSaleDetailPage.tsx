/*
 * Shows one return and keeps it current. A `LoadedValue` fetches it by id and is loaded again by
 * two notifiers or by pulling down; the observer then redraws the head, the content and the
 * buttons from the same record. Until there is a record, a plain app bar stands in for the head
 * and there is no bottom bar.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import { afterSaleService } from '#/services/mall/AfterSaleService.ts'
import { mallOrderNotifier, userRefreshNotifier } from '#/store/notifiers.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { StateNotice } from '#/ui/list/StateNotice.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AfterSaleActions } from './AfterSaleActions.tsx'
import { AfterSaleDetail } from './AfterSaleDetail.tsx'
import { AfterSaleHead } from './AfterSaleHead.tsx'

/** A return of the user: its state, the article and what can be done now. */
export const MallAfterSaleDetailPage = observer(function MallAfterSaleDetailPage({
  args: { id },
}: {
  args: ArgumentsOf<'/mallAfterSaleDetailPage'>
}) {
  // The `LoadedValue` is itself the page's state. The subscriptions are made in this factory and
  // not in the component's body, where each render would add more.
  const loaded = usePageState((closed) => {
    const afterSale = new LoadedValue(() => findOrNull(afterSaleService.fetchAfterSale(id)))
    // `isCertain` is handed on, so `reloadAfter` can tell a certain change from a possible one;
    // the other notifier simply refreshes.
    mallOrderNotifier.onChange(closed, (isCertain) => void afterSale.reloadAfter(isCertain))
    userRefreshNotifier.onChange(closed, () => afterSale.refresh())
    return afterSale
  })
  // The head and the bottom bar lie outside `DataListView`, so they take the record from here.
  const { value: afterSale } = loaded
  return (
    <PageFrame
      topBar={afterSale ? <AfterSaleHead status={afterSale.status} /> : <BuildAppBar title="售后详情" />}
      statusBarIconBrightness={afterSale ? 'light' : undefined}
      bottomBar={afterSale && <AfterSaleActions afterSale={afterSale} />}
    >
      <DataListView
        controller={loaded}
        loadingCentred
        emptyView={<StateNotice icon="orderForm" message="暂无售后信息" />}
        contentBuilder={(afterSale) => (
          <PullRefreshWrapper onRefresh={() => loaded.refresh()}>
            <AfterSaleDetail afterSale={afterSale} />
          </PullRefreshWrapper>
        )}
      />
    </PageFrame>
  )
})
