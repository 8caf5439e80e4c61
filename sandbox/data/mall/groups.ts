import { minute } from '../../times.ts'

/** Somebody opens a group for each activity every minute; it is named after both. */
export const strangersGroupId = (activityId: number, time: number) =>
  activityId * 100_000_000 + Math.floor(time / minute)

/** The activity of such a group and when it was opened; undefined for one that a user of the sandbox has opened. */
export function readStrangersGroupId(id: number) {
  const activityId = Math.floor(id / 100_000_000)
  return activityId > 0 ? { activityId, opened: (id % 100_000_000) * minute } : undefined
}

export const strangers = ['小满', '爱囤货的阿敏同学和她的三个室友', '周周', '北岸', '', '阿木', '橘子汽水']
