import { avatar } from '../../pictures/addresses.ts'
import type { activityOf } from './activities.ts'

const names = ['南风', '小满', '爱囤货的阿敏同学和她的三个室友', '周周', '北岸', '']

/** Up to five groups that wait for others; the fourth is complete. */
export function groupHeadsOf(activity: NonNullable<ReturnType<typeof activityOf>>) {
  const userSize = 'userSize' in activity ? activity.userSize : 2
  return Array.from({ length: activity.spuId % 6 }, (_, index) => ({
    id: activity.id * 10 + index,
    activityId: activity.id,
    nickname: names[(activity.spuId + index) % names.length],
    avatar: index % 3 === 1 ? '' : avatar(activity.spuId + index),
    userSize,
    userCount: index === 3 ? userSize : 1 + (index % (userSize - 1 || 1)),
    expireTime: new Date(Date.now() + (index + 1) * 3_600_000).toLocaleString('sv', {
      timeZone: 'Asia/Shanghai',
    }),
  }))
}
