import { appLog } from '#/net/appLog.ts'
import { outsideApps } from './outsideApps.ts'
import { payInBrowser } from './payInBrowser.ts'
import { phonePlugin, pretendedPhone } from './phonePlugin.ts'

interface AlipayPlugin {
  isInstalled(): Promise<{ value: boolean }>
  /** Pays an order text of the server. The status 9000 is success, 6001 means that the user gave up. */
  pay(options: { orderInfo: string }): Promise<{ resultStatus: string | number; memo?: string }>
  /** `result` holds pairs such as `result_code=200&auth_code=…`. */
  auth(options: { authInfo: string }): Promise<{ result?: string }>
}

export const alipay = phonePlugin<AlipayPlugin>('Alipay', {
  isInstalled: () => ({ value: pretendedPhone().installed.includes(outsideApps.alipay.packageName) }),
  pay: async ({ orderInfo }) => ({ resultStatus: await (await payInBrowser(orderInfo)).alipay }),
  auth: () => ({ result: 'success=true&result_code=200&auth_code=browser' }),
})

/** Returns the status with which Alipay has ended the payment; undefined when it could not be opened. */
export async function alipayPay(orderInfo: string): Promise<string | number | undefined> {
  try {
    return (await alipay.pay({ orderInfo })).resultStatus
  } catch (error) {
    appLog('alipayPay', error)
    return undefined
  }
}
