import type { IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'
import { type HandOver, payByAlipay, payByWeChat } from './handOvers.ts'

export interface PayChannel {
  code: string
  title: string
  subtitle?: string
  icon: IconName
  colour: Colour
  /** Asked before the money goes. */
  question?: string
  /** Told when the server doesn't take the payment on. */
  failure: string
  /** Without one, the money goes as soon as the server is asked for it. */
  handOver?: HandOver
}

/** In the order in which they are offered. The first that the operator allows is chosen. */
export const payChannels: PayChannel[] = [
  {
    code: 'wx_app',
    title: '微信支付',
    icon: 'wechat',
    colour: '#07C160',
    failure: '获取支付信息失败',
    handOver: payByWeChat,
  },
  {
    code: 'alipay_app',
    title: '支付宝支付',
    icon: 'creditCard',
    colour: '#1677FF',
    failure: '获取支付信息失败',
    handOver: payByAlipay,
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
