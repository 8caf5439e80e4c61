/*
 * Draws two buttons under the programme page, the second of which depends on the loaded standing.
 * A leader goes to the team summary; anyone else starts the application in LeaderPageState, which
 * asks for confirmation before it sends.
 */
import { observer } from 'mobx-react-lite'
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { reviewStatus } from '#/services/team/LeaderService.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import type { IconName } from '#/ui/icons/Icon.tsx'
import type { LeaderPageState } from './LeaderPageState.ts'
import { isLeaderActionEnabled, type LeaderStanding } from './leaderProgress.ts'

/** Buttons to invite friends and to apply. They show once the user's state has loaded. */
export const BuildLeaderBottomBar = observer(function BuildLeaderBottomBar({
  state,
}: {
  state: LeaderPageState
}) {
  const standing = state.standing.value
  // The state empties this value after a successful application, so the bar disappears until the
  // reload has finished.
  if (!standing) return null
  // Shared by both buttons so that they stay the same size in the two-column grid.
  const shape = { height: 46, cornerRadius: 23, innerPadding: 8, fontSize: 16 }
  return (
    <div className="grid shrink-0 grid-cols-2 gap-3 border-line border-t px-4 pt-2.5 pb-[calc(var(--inset-bottom)+10px)]">
      <AppButton
        {...shape}
        label="邀请好友"
        icon="personAdd"
        fillColour="var(--raised)"
        labelColour="var(--text)"
        onTap={() => pushRouteRequiringLogin('/sharePage')}
      />
      <AppButton
        {...shape}
        {...mainAction(standing)}
        enabled={isLeaderActionEnabled(standing)}
        onTap={() =>
          standing.myInfo.isLeader
            ? pushNamedRoute('/leaderTeamSummary')
            : state.confirmAndSubmitLeaderApply()
        }
      />
    </div>
  )
})

/**
 * Being a leader is tested first, so an application status left from earlier can't change a
 * leader's button.
 */
function mainAction({ myInfo, applyStatus }: LeaderStanding): { label: string; icon: IconName } {
  if (myInfo.isLeader) return { label: '团队详情', icon: 'people' }
  // A refused application falls through to the last label, as does having none, so the user can
  // apply again.
  if (applyStatus === reviewStatus.pending) return { label: '审核中', icon: 'hourglass' }
  return { label: '申请团长', icon: 'personCheck' }
}
