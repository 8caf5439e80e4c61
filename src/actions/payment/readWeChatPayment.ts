import type { WeChatPayment } from '#/bridge/weChat.ts'
import { isRecord } from '#/lib/json.ts'
import { shownText } from '#/lib/texts.ts'

/** Reads what a server has signed for WeChat, in either spelling; undefined without the id of the payment. */
export function readWeChatPayment(signed: unknown): WeChatPayment | undefined {
  if (!isRecord(signed)) return undefined
  const read = (...names: string[]) => names.map((name) => shownText(signed[name])).find(Boolean) ?? ''
  const prepayId = read('prepayid', 'prepayId')
  if (!prepayId) return undefined
  return {
    appId: read('appid', 'appId'),
    partnerId: read('partnerid', 'partnerId'),
    prepayId,
    packageValue: read('package', 'packageValue') || 'Sign=WXPay',
    nonceStr: read('noncestr', 'nonceStr'),
    timeStamp: Number.parseInt(read('timestamp', 'timeStamp'), 10) || 0,
    sign: read('sign'),
  }
}
