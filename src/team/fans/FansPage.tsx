import { useState } from 'react'
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import type { FansTab } from '#/services/team/promoters.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BadgeTabPagesView } from '#/ui/tabs/BadgeTabPagesView.tsx'
import { FansSearchBar } from './FansSearchBar.tsx'
import { FansTabView } from './FansTabView.tsx'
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

/** Lies over the end of the lists, which fade out under it. */
function InviteBar() {
  return (
    <div className="pointer-events-none absolute inset-x-0 bottom-0 bg-linear-to-t from-60% from-page to-transparent pt-6 pb-[calc(var(--inset-bottom)+12px)]">
      <div className="pointer-events-auto px-4">
        <AppButton label="邀请粉丝" icon="personAdd" onTap={() => pushRouteRequiringLogin('/sharePage')} />
      </div>
    </div>
  )
}
