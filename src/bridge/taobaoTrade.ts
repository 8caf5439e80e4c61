import { phonePlugin } from './phonePlugin.ts'

interface TaobaoTradePlugin {
  init(options: { appName: string; version: string }): Promise<{ errorCode: string; errorMessage: string }>
  loginOut(): Promise<void>
  /** An error code of "0" is success. The token goes to the server only, never into a log. */
  loginTaoBao(): Promise<{ errorCode: string; nick: string; topAccessToken: string }>
}

export const taobaoTrade = phonePlugin<TaobaoTradePlugin>('TaobaoTrade', {
  init: () => ({ errorCode: '0', errorMessage: '' }),
  loginOut: () => {},
  loginTaoBao: () => ({ errorCode: '0', nick: '淘宝会员', topAccessToken: 'browser' }),
})
