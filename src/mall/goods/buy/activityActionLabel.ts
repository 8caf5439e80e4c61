import type { MallGoodsDetailPageState } from '../MallGoodsDetailPageState.ts'

/** What the button of an activity does, or why it does nothing. */
export function activityActionLabel({ mode, joinedGroup, saleStatus }: MallGoodsDetailPageState): string {
  if (saleStatus !== 'open') return reasons[saleStatus]
  if (mode === 'seckill') return '立即抢购'
  if (mode === 'point') return '立即兑换'
  return joinedGroup ? '立即参团' : '立即开团'
}

const reasons = { loading: '加载中', failed: '活动加载失败', over: '活动已结束', soldOut: '已抢光' }
