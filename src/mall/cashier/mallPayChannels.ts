import type { IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'
import { type PayInApp, payByAlipay, payByWeChat } from './payInApp.ts'

export interface MallPayChannel {
  code: string
  title: string
  subtitle?: string
  icon: IconName
  colour: Colour
  /** The user confirms it before the payment starts. */
  question?: string
  /** Shown when the server refuses the payment. */
  failure: string
  /** Without it the server takes the money by itself, such as from the wallet. */
  payInApp?: PayInApp
}

/** In the order in which they are offered. The first that the operator allows is chosen. */
export const mallPayChannels: MallPayChannel[] = [
  {
    code: 'wx_app',
    title: '微信支付',
    icon: 'wechat',
    colour: '#07C160',
    failure: '获取支付信息失败',
    payInApp: payByWeChat,
  },
  {
    code: 'alipay_app',
    title: '支付宝支付',
    icon: 'creditCard',
    colour: '#1677FF',
    failure: '获取支付信息失败',
    payInApp: payByAlipay,
  },
  {
    code: 'mock',
    title: '模拟支付',
    subtitle: '测试环境专用，直接支付成功',
    icon: 'checkCircle',
    colour: '#4CAF50',
    failure: '模拟支付失败',
  },
  {
    code: 'wallet',
    title: '余额支付',
    icon: 'wallet',
    colour: 'var(--main)',
    question: '确定使用余额支付吗？',
    failure: '余额支付失败',
  },
]
