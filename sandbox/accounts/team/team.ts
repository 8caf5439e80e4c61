import type { Fan } from '../../data/team/fans.ts'
import type { Account } from '../Account.ts'
import { allAccounts } from '../accounts.ts'

/** Those whom a user has invited, whom these have invited, and so on. */
export function teamOf(account: Account): Fan[] {
  return [...newUsers(account), ...account.fans]
}

/** Users of the sandbox who have named this one as their inviter. */
function newUsers({ id }: Account): Fan[] {
  return allAccounts()
    .filter(({ spreadUid }) => spreadUid === id)
    .map(({ id, nickname, mobile, avatar }) => ({
      uid: id,
      inviter: 0,
      nickname,
      phone: mobile,
      avatar,
      level: 1,
      joined: Date.now(),
      lastSeen: Date.now(),
    }))
}

export function fansOfLevel(team: Fan[], level: number): Fan[] {
  const inviters = level > 1 ? fansOfLevel(team, level - 1).map(({ uid }) => uid) : [0]
  return team.filter(({ inviter }) => inviters.includes(inviter))
}

/** How many a member of the team has invited. */
export function invitedBy(team: Fan[], { uid }: Fan): number {
  return team.filter(({ inviter }) => inviter === uid).length
}
