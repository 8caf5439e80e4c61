/*
 * Shows the size of the user's team and a list of its members, which can be narrowed by level and
 * name and put in order. The controls hold no choice of their own: level, search and sort code
 * live in the page state, and a tap calls one of its methods. The summary feeds both the total at
 * the top and the counts in the level tabs.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { BrokerageSummary } from '#/services/team/BrokerageService.ts'
import { TextTabs } from '#/team/brokerage/TextTabs.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SortBar } from '#/ui/tabs/SortBar.tsx'
import { nextSortCode } from '#/ui/tabs/sortTabs.ts'
import { NameSearchField } from '../../fans/NameSearchField.tsx'
import { LoadedFigure } from '../LoadedFigure.tsx'
import { MallBrokerageTeamPageState } from './MallBrokerageTeamPageState.ts'
import { memberSortTabs, tabOfSortCode } from './memberOrders.ts'
import { TeamMemberRow } from './TeamMemberRow.tsx'

/** Whom the user has invited, and whom these have. */
export const MallBrokerageTeamPage = observer(function MallBrokerageTeamPage() {
  const state = usePageState(() => new MallBrokerageTeamPageState())
  // While the summary is undefined, the empty object steps in, since taking fields out of
  // undefined would throw. Both counts then read '--'. The defaults apply to undefined alone, so a
  // level without members shows 0.
  const { value: { firstBrokerageUserCount: first = '--', secondBrokerageUserCount: second = '--' } = {} } =
    state.summary
  // Levels count from 1 and tabs from 0, hence the shift by one in both directions: the second
  // tab, index 1, selects level 2. The selected sort tab is derived from the sort code, so the two
  // can't disagree; `nextSortCode` gets the tapped tab and the current code to find the new one.
  // Pulling to refresh goes through `state.refresh` instead of straight to the list's controller.
  return (
    <PageFrame topBar={<BuildAppBar title="我的团队" />}>
      <div className="flex h-full flex-col">
        <TeamSize summary={state.summary} />
        <TextTabs
          labels={[`一级(${first})`, `二级(${second})`]}
          selected={state.level - 1}
          onSelect={(index) => state.switchLevel(index + 1)}
        />
        <div className="mx-3 mt-2 mb-1 flex shrink-0">
          <NameSearchField
            search={state.search}
            hint="点击搜索会员名称"
            height={40}
            buttonClass="grid h-10 w-12 place-items-center text-main"
          >
            <Icon name="search" size={20} />
          </NameSearchField>
        </div>
        <SortBar
          tabs={memberSortTabs}
          selected={tabOfSortCode(state.sortCode)}
          sortCode={state.sortCode}
          onSelect={(tab) => state.sort(nextSortCode(tab, state.sortCode))}
        />
        <div className="min-h-0 flex-1">
          <RefreshList
            controller={state.members}
            onRefresh={() => state.refresh()}
            padding="0 12px"
            emptyText="暂无推广人数"
            itemBuilder={(_, member) => <TeamMemberRow member={member} />}
          />
        </div>
      </div>
    </PageFrame>
  )
})

/** How many people have come through the user. */
const TeamSize = observer(function TeamSize({ summary }: { summary: LoadedValue<BrokerageSummary> }) {
  // An observer of its own, so it follows the summary by itself.
  const { value } = summary
  // The test is on the loaded object, not on the sum, so a team of nobody reads 0 and '--' is kept
  // for a summary not yet there. With 12 on the first level and 30 on the second it shows 42.
  return (
    <div className="mx-3 mt-3 shrink-0 rounded-2xl bg-main p-4 text-on-main">
      <p className="mb-1 text-xs opacity-80">推广人数</p>
      <LoadedFigure load={summary}>
        <p className="font-bold text-[30px]">
          {value ? value.firstBrokerageUserCount + value.secondBrokerageUserCount : '--'}
        </p>
      </LoadedFigure>
    </div>
  )
})
