import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { LeaderFrame } from './LeaderFrame.tsx'
import { LeaderTeamMemberPageState } from './LeaderTeamMemberPageState.ts'
import { LeaderTeamMemberRow } from './LeaderTeamMemberRow.tsx'

const levels = [
  { label: '直推用户', level: 1 },
  { label: '团队用户', level: undefined },
]

/** Whom a leader has invited, or everybody in their team. */
export function LeaderTeamMemberPage({ args }: { args: ArgumentsOf<'/leaderTeamMember'> }) {
  const state = usePageState(() => new LeaderTeamMemberPageState(args.level ?? 1))
  return (
    <LeaderFrame title="团队用户">
      <div className="flex h-full flex-col">
        <LevelButtons state={state} />
        <div className="min-h-0 flex-1">
          <RefreshList
            controller={state.members}
            padding="4px 16px"
            itemBuilder={(_, member) => <LeaderTeamMemberRow member={member} />}
          />
        </div>
      </div>
    </LeaderFrame>
  )
}

const LevelButtons = observer(function LevelButtons({ state }: { state: LeaderTeamMemberPageState }) {
  return (
    <div className="flex shrink-0 gap-3 px-4 py-2">
      {levels.map(({ label, level }) => (
        <button
          key={label}
          type="button"
          aria-pressed={level === state.level}
          className="h-10 flex-1 rounded-full border border-main/25 bg-surface text-muted aria-pressed:border-transparent aria-pressed:bg-[#9a7636] aria-pressed:font-semibold aria-pressed:text-text"
          onClick={() => state.showLevel(level)}
        >
          {label}
        </button>
      ))}
    </div>
  )
})
