import type { IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

interface HelpCategory {
  /** Names its questions in `helpFaqTable`. */
  key: string
  title: string
  icon: IconName
  colour: Colour
  background: Colour
}

/** The topics that the help centre offers. Other topics open from the pages that they are about. */
export const helpCategories: HelpCategory[] = [
  { key: 'hot', title: '热门问题', icon: 'fire', colour: '#ff6b6b', background: '#fff0f0' },
  { key: 'gongneng', title: '产品功能', icon: 'squares', colour: '#7c4dff', background: '#f3edff' },
  { key: 'order', title: '关于订单', icon: 'bag', colour: '#42a5f5', background: '#e3f2fd' },
  { key: 'income', title: '关于收益', icon: 'wallet', colour: '#ff9800', background: '#fff3e0' },
  { key: 'tixian', title: '关于提现', icon: 'piggyBank', colour: '#26a69a', background: '#e0f2f1' },
  { key: 'youhui', title: '关于优惠', icon: 'ticket', colour: '#ec407a', background: '#fce4ec' },
  { key: 'jifen', title: '关于积分', icon: 'starCircle', colour: '#ffb300', background: '#fff8e1' },
]
