import { leaderService } from '#/services/team/LeaderService.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { ExperienceRow } from './ExperienceRow.tsx'
import { LeaderFrame } from './LeaderFrame.tsx'

/** What has made a leader's experience grow or shrink. */
export function LeaderExperiencePage() {
  const records = usePagedList(leaderService.fetchLeaderExperiencePage)
  return (
    <LeaderFrame title="经验值明细">
      <DataListView
        controller={records}
        loadingCentred
        loadingView={<LoadingOverlay />}
        emptyText="暂无经验值记录"
        contentBuilder={() => (
          <RefreshList
            controller={records}
            padding="10px 16px"
            itemBuilder={(_, record) => <ExperienceRow record={record} />}
          />
        )}
      />
    </LeaderFrame>
  )
}
