import { useMoneyFigure } from '#/account/funds/useMoneyFigure.ts'
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { type LeaderTeamSummary, leaderService } from '#/services/team/LeaderService.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { LeaderCard } from './LeaderCard.tsx'
import { LeaderFrame } from './LeaderFrame.tsx'

/** How large a leader's team is, and what it brings. */
export function LeaderTeamSummaryPage() {
  const summary = useMoneyFigure(leaderService.fetchMyTeamSummary)
  return (
    <LeaderFrame title="团队概况">
      <DataListView
        controller={summary}
        loadingCentred
        loadingView={<LoadingOverlay />}
        contentBuilder={(figures) => (
          <PullRefreshWrapper onRefresh={() => summary.refresh()}>
            <TeamSummary summary={figures} />
          </PullRefreshWrapper>
        )}
      />
    </LeaderFrame>
  )
}

function TeamSummary({ summary }: { summary: LeaderTeamSummary }) {
  const openMembers = () => pushNamedRoute('/leaderTeamMember', { level: 1 })
  return (
    <div className="space-y-4 p-4">
      <LeaderCard icon="people" title="成员统计" onTap={openMembers}>
        <Figures
          figures={[
            ['直接成员', summary.directMemberCount],
            ['团队总人数', summary.totalMemberCount],
          ]}
        />
      </LeaderCard>
      <LeaderCard icon="wallet" title="佣金概况" onTap={() => pushNamedRoute('/cashIndex')}>
        <Figures
          figures={[
            ['可用佣金', yuanText(summary.availableBrokerage)],
            ['冻结佣金', yuanText(summary.frozenBrokerage), 'text-danger'],
          ]}
        />
        <div className="mt-4 h-px bg-line" />
        <Figures
          figures={[
            ['累计收入', yuanText(summary.totalBrokerage)],
            ['累计提现', yuanText(summary.totalWithdrawn)],
          ]}
        />
      </LeaderCard>
      <LeaderCard icon="diamond" title="团长信息">
        <Figures
          figures={[
            ['团队佣金比例', `${summary.teamBrokeragePercent}%`],
            ['团长等级', summary.leaderGradeName],
          ]}
        />
      </LeaderCard>
      <LeaderCard icon="people" title="查看团队成员" onTap={openMembers} />
    </div>
  )
}

type Figure = [label: string, value: string | number, valueClass?: string]

/** Side by side, each with half the width. */
function Figures({ figures }: { figures: Figure[] }) {
  return (
    <dl className="mt-4 flex gap-3">
      {figures.map(([label, value, valueClass = '']) => (
        <div key={label} className="flex min-w-0 flex-1 flex-col-reverse justify-end gap-1">
          <dt className="text-muted text-xs">{label}</dt>
          <dd className={`wrap-anywhere font-semibold text-lg ${valueClass}`}>{value}</dd>
        </div>
      ))}
    </dl>
  )
}
