import { activityOf } from '../../data/mall/activities.ts'
import { readStrangersGroupId, strangers, strangersGroupId } from '../../data/mall/groups.ts'
import { avatar } from '../../pictures/addresses.ts'
import { hour, minute, timeText } from '../../times.ts'
import type { Account } from '../Account.ts'
import { allAccounts } from '../accounts.ts'
import type { MallOrder } from './orders.ts'

interface Member {
  nickname: string
  avatar: string
  joined: number
  /** Missing for invented members, who are no users of the sandbox. */
  order?: MallOrder
}

/** Every two minutes somebody joins a group, but nobody one for goods whose number ends in 4. */
const isLeftAlone = (spuId: number) => spuId % 10 === 4

/** People who buy together, the one who has opened the group first. */
export function groupOf(id: number) {
  const buyers = allAccounts().flatMap(({ nickname, avatar, mall }) =>
    mall.orders
      .filter((order) => order.combinationRecordId === id)
      .map((order) => ({ nickname, avatar, joined: order.payTime ?? 0, order })),
  )
  const founder = buyers.find(({ order }) => !order.combinationHeadId)
  const { activityId = 0, opened = 0 } = founder
    ? { activityId: founder.order.combinationActivityId, opened: founder.joined }
    : (readStrangersGroupId(id) ?? {})
  const activity = activityOf('combination', activityId)
  if (!activity || !('userSize' in activity)) return undefined
  const { userSize, spuId } = activity
  const expires = opened + (isLeftAlone(spuId) ? 5 : 24 * 60) * minute
  const comers = Array.from({ length: isLeftAlone(spuId) ? 1 : userSize }, (_, place) =>
    stranger(id + place, opened + place * 2 * minute),
  ).slice(founder ? 1 : 0)
  const members: Member[] = [...buyers, ...comers]
    .filter(({ joined }) => joined <= Math.min(Date.now(), expires))
    .toSorted((one, other) => one.joined - other.joined)
    .slice(0, userSize)
  const status = members.length === userSize ? 1 : Date.now() < expires ? 0 : 2
  return { id, activity, userSize, expires, members, status }
}

export type Group = NonNullable<ReturnType<typeof groupOf>>

const stranger = (number: number, joined: number): Member => ({
  nickname: strangers[number % strangers.length] ?? '',
  avatar: number % 3 === 1 ? '' : avatar(number % 50),
  joined,
})

/** The groups that can be joined. Invented ones stay in the list for a while after they are complete. */
export function offeredGroups(activityId: number): Group[] {
  const now = Date.now()
  const opened = allAccounts()
    .flatMap(({ mall }) => mall.orders)
    // A group is full or over within the hour, and to look for its members takes a while.
    .filter(({ payTime = 0 }) => now - payTime < hour)
    .filter((order) => order.combinationActivityId === activityId && !order.combinationHeadId)
    .flatMap((order) => groupOf(order.combinationRecordId ?? 0) ?? [])
  const others = Array.from({ length: 5 }, (_, age) =>
    groupOf(strangersGroupId(activityId, now - age * minute)),
  )
  return [...opened.filter(({ status }) => status === 0), ...others.flatMap((group) => group ?? [])]
}

/** The buyer joins the group once the order is paid. If that is complete or over by then, they open their own. */
export function enterGroup(order: MallOrder, account: Account) {
  const wanted = groupOf(order.combinationHeadId ?? 0)
  if (wanted?.status !== 0) order.combinationHeadId = undefined
  order.combinationRecordId = order.combinationHeadId ?? account.id * 1000 + order.id
}

/** A group in a reply, with the member who has opened it. */
export function groupReply({ id, activity, userSize, expires, members, status }: Group) {
  const [head] = members
  return {
    id,
    status,
    userSize,
    userCount: members.length,
    expireTime: timeText(expires),
    nickname: head?.nickname,
    avatar: head?.avatar,
    activityId: activity.id,
    spuName: activity.name,
    picUrl: activity.picUrl,
    combinationPrice: 'combinationPrice' in activity ? activity.combinationPrice : 0,
  }
}
