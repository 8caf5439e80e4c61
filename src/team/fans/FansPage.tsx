import { useState } from 'react'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import type { FansTab } from '#/services/team/promoters.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BadgeTabPagesView } from '#/ui/tabs/BadgeTabPagesView.tsx'
import { FansSearchBar } from './FansSearchBar.tsx'
import { FansTabView } from './FansTabView.tsx'
import { InviteBar } from './InviteBar.tsx'
import { NameSearch } from './NameSearch.ts'

/** Those whom the user has invited, and those whom these have invited. */
export function FansPage() {
  const tabs = useLoadedValue(brokerageService.fetchFansTabs)
  const [search] = useState(() => new NameSearch())
  return (
    <PageFrame topBar={<FansSearchBar search={search} />}>
      <DataListView
        controller={tabs}
        loadingCentred
        contentBuilder={(levels) => <FansTabs tabs={levels} search={search} />}
      />
    </PageFrame>
  )
}

function FansTabs({ tabs, search }: { tabs: FansTab[]; search: NameSearch }) {
  return (
    <div className="relative h-full [--list-end:calc(var(--inset-bottom)+84px)]">
      <div className="h-full [--inset-bottom:var(--list-end)]">
        <BadgeTabPagesView
          stripPadding="8px 8px 0"
          tabItems={tabs}
          pages={tabs.map((tab) => <FansTabView key={tab.level} tab={tab} search={search} />)}
        />
      </div>
      <InviteBar />
    </div>
  )
}
