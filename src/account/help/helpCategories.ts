import type { IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

interface HelpCategory {
  /** Names its questions in `helpFaqTable`. */
  key: string
  title: string
  icon: IconName
  color: Colour
  bg: Colour
}

/** The topics that the help centre offers. Other topics open from the pages that they are about. */
export const helpCategories: HelpCategory[] = [
  { key: 'hot', title: '热门问题', icon: 'fire', color: '#ff6b6b', bg: '#fff0f0' },
  { key: 'gongneng', title: '产品功能', icon: 'squares', color: '#7c4dff', bg: '#f3edff' },
  { key: 'order', title: '关于订单', icon: 'bag', color: '#42a5f5', bg: '#e3f2fd' },
  { key: 'income', title: '关于收益', icon: 'wallet', color: '#ff9800', bg: '#fff3e0' },
  { key: 'tixian', title: '关于提现', icon: 'piggyBank', color: '#26a69a', bg: '#e0f2f1' },
  { key: 'youhui', title: '关于优惠', icon: 'ticket', color: '#ec407a', bg: '#fce4ec' },
  { key: 'jifen', title: '关于积分', icon: 'starCircle', color: '#ffb300', bg: '#fff8e1' },
]
