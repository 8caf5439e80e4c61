/*
 * Ranks the user among 26 invented promoters for a period, by fans invited or by fee. The invented
 * figures depend only on the index and the number of days, so they stay the same between requests.
 */
import { avatar } from '../../pictures/addresses.ts'
import { day } from '../../times.ts'
import type { Account } from '../Account.ts'
import { feeOf, isTaken } from '../earnings.ts'
import { fansOfLevel, teamOf } from './team.ts'

/** What somebody has done in a period. */
interface Promoter {
  id: number
  nickname: string | null
  avatar: string | null
  brokerageUserCount: number
  /** In fen. */
  brokeragePrice: number
}

const names = [
  ...['团团妈严选', '省钱研究所', '阿宽', '每天都要省一点点的二宝妈妈（团购群主）', '橙子', 'Vivian', '老周'],
  ...['羊毛合作社', null, '小鹿', '北城以北', '生活委员', '豆豆', '三餐四季', '林林总总', '会过日子', 'Momo'],
  ...['菜篮子姐姐', '周末去哪儿', '一勺糖', '楼下老李', '南瓜', '好物搬运工', '晴天', '七七', '小区团长阿芳'],
]

/** Others, who do about the same each day, and the user among them; those who have done nothing are left out. */
export function rankPromoters(
  account: Account,
  key: 'brokerageUserCount' | 'brokeragePrice',
  [start, end]: [start: number, end: number],
): Promoter[] {
  // The end is capped at now, so a month that began three days ago counts 3 days, not 30; the
  // minimum of 1 keeps the others above zero.
  const days = Math.max(1, Math.round((Math.min(end, Date.now()) - start) / day))
  // Since 7 and 26 share no factor, each index gets a different fee, from 250 to 5000 fen a day.
  const others = Array.from({ length: 26 }, (_, index) => ({
    id: index + 1,
    nickname: names[index % names.length] ?? null,
    avatar: index % 6 === 4 ? null : avatar(index),
    brokerageUserCount: Math.floor((days * (40 - index)) / 12),
    brokeragePrice: days * (5000 - 190 * ((index * 7) % 26)),
  }))
  const isInPeriod = (time: number) => time >= start && time <= end
  const own = {
    id: account.id,
    nickname: account.nickname,
    avatar: account.avatar,
    brokerageUserCount: fansOfLevel(teamOf(account), 1).filter(({ joined }) => isInPeriod(joined)).length,
    brokeragePrice: feeOf(account.orders.filter((order) => isTaken(order) && isInPeriod(order.createTime))),
  }
  // The sort is stable and the user comes last, so on a tie the others stay ahead.
  return [...others, own].filter((promoter) => promoter[key] > 0).sort((one, other) => other[key] - one[key])
}
