import { formatCentsAsYuan } from '#/lib/money.ts'
import type { RebateOrder } from '#/services/account/RebateOrderApi.ts'
import type { Colour } from '#/ui/style/colours.ts'

/** What has become of the reward of an order. */
export interface OrderRewardStatus {
  tip: string
  /** "" when there is nothing to say. */
  label: string
  colour: Colour
  /** The user can take the reward. */
  canTake?: boolean
  /** It is too late for the reward. */
  hasLapsed?: boolean
  /** The order shows the amount of its reward. */
  showsRebate?: boolean
}

type Reward = Pick<RebateOrder, 'remain' | 'bind' | 'unfreezeTip' | 'hb' | 'taskPrice'>

export function orderRewardStatusFor(order: Reward): OrderRewardStatus {
  const { remain, bind, unfreezeTip, hb = 0, taskPrice = 0 } = order
  if (bind === 3 || remain === 'err') {
    return { tip: '奖励已过期', label: '已失效', colour: 'var(--muted)', hasLapsed: true }
  }
  if (remain === '10') {
    return { tip: unfreezeTip || '等待确认收货结算', label: '待结算', colour: '#ff9800', showsRebate: true }
  }
  if (remain === 'ok' && bind === 1) {
    const tip = `奖励 ￥${formatCentsAsYuan(hb + taskPrice)} · ${unfreezeTip || '等待解冻'}`
    return { tip, label: '已领取', colour: '#5b8ff9' }
  }
  if (remain === 'ok' && bind === 0) {
    return { tip: '奖励可领取', label: '领奖励', colour: 'var(--main)', canTake: true, showsRebate: true }
  }
  return { tip: '', label: '', colour: 'var(--muted)', showsRebate: true }
}
