import type { ArgumentsOf } from '#/navigator/routes.ts'
import { afterSaleService } from '#/services/mall/AfterSaleService.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { RecordTabs } from '../records/RecordTabs.tsx'
import { AfterSaleCard } from './AfterSaleCard.tsx'

/** `filter` holds the states that the server is asked for. */
const tabs = [
  { title: '全部', filter: '' },
  { title: '申请中', filter: '10' },
  { title: '处理中', filter: '20,30,40' },
  { title: '已完成', filter: '50' },
  { title: '已拒绝', filter: '61,62,63' },
]

/** What the user wants their money back for, or has got it back for. */
export function MallAfterSaleListPage({ args }: { args: ArgumentsOf<'/mallAfterSaleListPage'> }) {
  return (
    <PageFrame topBar={<BuildAppBar title="售后列表" />}>
      <RecordTabs
        tabs={tabs}
        initialIndex={args.type}
        fetchPage={afterSaleService.fetchAfterSalePage}
        emptyText="暂无数据"
        itemBuilder={(afterSale) => <AfterSaleCard afterSale={afterSale} />}
      />
    </PageFrame>
  )
}
