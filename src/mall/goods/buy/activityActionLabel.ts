import type { GoodsSale } from '../sale/GoodsSale.ts'

/** What the button of an activity does, or why it does nothing. */
export function activityActionLabel({ mode, groups, status }: GoodsSale): string {
  if (status !== 'open') return reasons[status]
  if (mode === 'seckill') return '立即抢购'
  if (mode === 'point') return '立即兑换'
  return groups.joined ? '立即参团' : '立即开团'
}

const reasons = { loading: '加载中', failed: '加载失败', over: '活动已结束', soldOut: '已售罄' }
