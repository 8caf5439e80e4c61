import type { PayWay } from '#/services/account/PayApi.ts'
import {
  type Prepare,
  prepareAlipay,
  prepareBankCard,
  prepareBankPage,
  prepareWeChat,
} from './preparePayment.tsx'

export interface PayChannel {
  way: PayWay
  title: string
  /** Payments through a bank have none. */
  picture?: string
  /** The switch of the operator that lets the coupon count here. */
  couponSwitch: 'ac' | 'wc' | 'bc' | 'bbc'
  /** The user pays in an app of others, and may come back from there without an answer. */
  isApp?: boolean
  prepare: Prepare
}

/** In the order in which they are offered. */
export const payChannels: PayChannel[] = [
  {
    way: 'alipay',
    title: '支付宝支付',
    picture: 'share/alipay',
    couponSwitch: 'ac',
    isApp: true,
    prepare: prepareAlipay,
  },
  {
    way: 'wechat',
    title: '微信支付',
    picture: 'share/wx',
    couponSwitch: 'wc',
    isApp: true,
    prepare: prepareWeChat,
  },
  { way: 'bank', title: '银行卡快捷支付', couponSwitch: 'bc', prepare: prepareBankPage },
  { way: 'bankBind', title: '银行卡绑卡支付', couponSwitch: 'bbc', prepare: prepareBankCard },
]

/** The first of these that is offered is selected until the user chooses another. */
export const firstChoices: PayWay[] = ['alipay', 'bank', 'wechat', 'bankBind']
