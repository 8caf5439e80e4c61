import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import { afterSaleService } from '#/services/mall/AfterSaleService.ts'
import { onOrderChange } from '#/services/mall/orderChanges.ts'
import { onUserRefresh } from '#/store/notifiers.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AfterSaleActions } from './AfterSaleActions.tsx'
import { AfterSaleDetail } from './AfterSaleDetail.tsx'
import { AfterSaleHead } from './AfterSaleHead.tsx'

/** Where the user's wish for their money back stands. */
export const MallAfterSaleDetailPage = observer(function MallAfterSaleDetailPage({
  args: { id },
}: {
  args: ArgumentsOf<'/mallAfterSaleDetailPage'>
}) {
  const loaded = usePageState((closed) => {
    const afterSale = new LoadedValue(() => findOrNull(afterSaleService.fetchAfterSale(id)))
    onOrderChange(closed, (isCertain) => void afterSale.reloadAfter(isCertain))
    onUserRefresh(closed, () => afterSale.refresh())
    return afterSale
  })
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
        emptyView={<NoAfterSale />}
        contentBuilder={(afterSale) => (
          <PullRefreshWrapper onRefresh={() => loaded.refresh()}>
            <AfterSaleDetail afterSale={afterSale} />
          </PullRefreshWrapper>
        )}
      />
    </PageFrame>
  )
})

function NoAfterSale() {
  return (
    <div className="flex h-full flex-col items-center justify-center gap-3 text-base text-muted">
      <Icon name="orderForm" size={64} colour="var(--faint)" />
      暂无售后信息
    </div>
  )
}
