import { usePageState } from '#/navigator/usePageState.ts'
import type { FansTab } from '#/services/team/promoters.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BadgeTabPagesView } from '#/ui/tabs/BadgeTabPagesView.tsx'
import { FansPageState } from './FansPageState.ts'
import { FansSearchBar } from './FansSearchBar.tsx'
import { FansTabView } from './FansTabView.tsx'
import { InviteBar } from './InviteBar.tsx'

/** Those whom the user has invited, and those whom these have invited. */
export function FansPage() {
  const state = usePageState(() => new FansPageState())
  return (
    <PageFrame topBar={<FansSearchBar state={state} />}>
      <DataListView
        controller={state.tabs}
        loadingCentred
        contentBuilder={(tabs) => <FansTabs tabs={tabs} state={state} />}
      />
    </PageFrame>
  )
}

function FansTabs({ tabs, state }: { tabs: FansTab[]; state: FansPageState }) {
  return (
    <div className="relative h-full [--list-end:calc(var(--inset-bottom)+84px)]">
      <div className="h-full [--inset-bottom:var(--list-end)]">
        <BadgeTabPagesView
          stripPadding="8px 8px 0"
          tabItems={tabs}
          pages={tabs.map((tab) => <FansTabView key={tab.level} tab={tab} page={state} />)}
        />
      </div>
      <InviteBar />
    </div>
  )
}
