/*
 * Lists the user's group records under the tabs of groupRecordTabs and keeps no state of its own.
 * RecordTabs gets the tabs, the function that fetches a page and the builder of a card. The fetch
 * function is passed detached from promotionService, so it must not rely on being called on it.
 */
import { promotionService } from '#/services/mall/PromotionService.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { RecordTabs } from '../../records/RecordTabs.tsx'
import { GroupRecordCard } from './GroupRecordCard.tsx'
import { groupRecordTabs } from './groupRecordTabs.ts'

/** The groups that the user has opened or joined. */
export function MallMyGrouponPage() {
  return (
    <PageFrame topBar={<BuildAppBar title="我的拼团" />}>
      <RecordTabs
        tabs={groupRecordTabs}
        fetchPage={promotionService.fetchCombinationRecordPage}
        spread
        emptyText="暂无拼团记录"
        emptyIcon="inbox"
        itemBuilder={(record) => <GroupRecordCard record={record} />}
      />
    </PageFrame>
  )
}
