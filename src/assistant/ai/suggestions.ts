import type { IconName } from '#/ui/icons/Icon.tsx'

interface Suggestion {
  icon: IconName
  /** What the user reads. */
  label: string
  /** What is asked, where that is not the same. */
  question?: string
}

/** Always at hand above the field. */
export const quickPrompts: Suggestion[] = [
  { icon: 'fastFood', label: '外卖红包' },
  { icon: 'shield', label: '一键价保' },
  { icon: 'trendDown', label: '降价提醒' },
  { icon: 'car', label: '打车出行', question: '有什么打车优惠活动' },
  { icon: 'restaurant', label: '霸王餐', question: '附近有霸王餐吗' },
  { icon: 'coin', label: '返利订单', question: '查看我的返利订单' },
  { icon: 'checklist', label: '做任务', question: '有什么任务可以做' },
  { icon: 'cart', label: '购物车返现' },
  { icon: 'orderForm', label: '自营订单', question: '查看我的最近订单' },
  { icon: 'ticket', label: '优惠券', question: '我有什么优惠券' },
  { icon: 'calendar', label: '每日签到', question: '今天签到了吗' },
]

/** Three of them stand in a conversation that has not begun. */
export const suggestedQuestions: Suggestion[] = [
  { icon: 'piggyBank', label: '买东西怎么帮我省钱？' },
  { icon: 'swap', label: '怎么帮我找到同款最低价？' },
  { icon: 'location', label: '帮我搜索附近的美食' },
  { icon: 'calendar', label: '帮我签到领积分' },
  { icon: 'car', label: '有什么打车优惠活动？' },
  { icon: 'restaurant', label: '附近有免费霸王餐吗？' },
  { icon: 'coin', label: '查看我的返利订单' },
  { icon: 'checklist', label: '有什么任务可以做？' },
]
