/*
 * Joins the signed-in user's name and picture with their standing in the programme. The name comes
 * from the global store and the rest from the standing prop. Whether the user is a leader decides
 * both the badge text and the section below: progress to the next grade for leaders, the entry
 * conditions for others. The ring appears in both cases.
 */
import { observer } from 'mobx-react-lite'
import { appGlobals } from '#/store/appGlobals.ts'
import { userDisplayName } from '#/store/currentUser.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BuildNameInitialAvatar } from '#/ui/picture/BuildNameInitialAvatar.tsx'
import { BuildLeaderProgressRing } from './BuildLeaderProgressRing.tsx'
import { BuildLeaderUpgradeSection } from './BuildLeaderUpgradeSection.tsx'
import { LeaderConditions } from './LeaderConditions.tsx'
import type { LeaderStanding } from './leaderProgress.ts'

/** Who the user is in the programme, and what they need to get on. */
export const BuildLeaderHeaderCard = observer(function BuildLeaderHeaderCard({
  standing,
}: {
  standing: LeaderStanding
}) {
  const { isLeader, leaderGradeName } = standing.myInfo
  // There may be no current user; the card still renders then, with a blank name and no picture
  // address.
  const user = appGlobals.currentUser
  const name = user ? userDisplayName(user) : ''
  return (
    <section className="space-y-4 rounded-2xl bg-surface p-4">
      <div className="flex items-center gap-3">
        <BuildNameInitialAvatar name={name} address={user?.avatar} size={56} />
        <div className="min-w-0 flex-1">
          <h2 className="truncate font-semibold text-lg">{name}</h2>
          <p className="mt-1 inline-flex max-w-full items-center gap-1 rounded-xl bg-main/15 px-2 py-0.5 text-main text-xs">
            <Icon name="diamond" size={14} />
            {isLeader ? leaderGradeName : '合伙人'}
          </p>
        </div>
        <BuildLeaderProgressRing standing={standing} />
      </div>
      {isLeader ? (
        <BuildLeaderUpgradeSection standing={standing} />
      ) : (
        <LeaderConditions standing={standing} />
      )}
    </section>
  )
})
