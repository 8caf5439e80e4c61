import type { PaymentOutcome } from '#/actions/payment/FollowedPayment.ts'
import { alipayEvent, type PaymentEvent } from '#/actions/payment/paymentStage.ts'
import { readWeChatPayment } from '#/actions/payment/readWeChatPayment.ts'
import { alipayPay } from '#/bridge/alipay.ts'
import { findInstalledApp, openOutside } from '#/bridge/appLauncher.ts'
import { outsideApps } from '#/bridge/outsideApps.ts'
import { wechatPay } from '#/bridge/weChat.ts'
import type { Fen } from '#/lib/money.ts'
import { goBack, pushNamedRoute } from '#/navigator/stack.ts'
import { isRefusal } from '#/net/RequestFailure.ts'
import { type MembershipOrder, payApi } from '#/services/account/PayApi.ts'
import { type BankCard, withdrawService } from '#/services/account/WithdrawService.ts'
import { settings } from '#/settings.ts'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { JoinMemberPayDialog } from './JoinMemberPayDialog.tsx'

export interface Purchase {
  order: MembershipOrder
  /** What it costs. */
  amount: Fen
  /** The card to pay with. */
  card?: BankCard
}

/** Takes the user to where they pay, and returns how that went once they are back. */
export type HandOver = () => Promise<PaymentOutcome & { isLeftOpen?: boolean }>

/** Asks the server for a payment, and returns how the user gets to it. */
export type Prepare = (purchase: Purchase) => Promise<HandOver>

const notHandedOver: PaymentOutcome = { event: 'cancelled', message: '支付失败' }
const calledOff: PaymentOutcome = { event: 'cancelled', message: '' }
/** The bank may have taken the money before the user has left its page. */
const leftOpen = { event: 'refused', message: '', isLeftOpen: true } as const

export const prepareAlipay: Prepare = async ({ order }) => {
  if (!(await findInstalledApp(outsideApps.alipay.packageName)))
    return async () => ({ event: 'cancelled', message: '请安装支付宝，再继续尝试' })
  const { payInfo } = await payApi.startAlipayPayment(order)
  return () => handToAlipay(payInfo)
}

/**
 * `payInfo` is a link of the app, an address of its web pages or an order for its SDK. Only the SDK returns a result.
 */
async function handToAlipay(payInfo: string): Promise<PaymentOutcome> {
  const { alipayGatewayUrl } = settings
  if (!payInfo) return notHandedOver
  if (payInfo.startsWith('alipays://'))
    return (await openOutside(payInfo)) ? { event: 'returned' } : notHandedOver
  if (alipayGatewayUrl && payInfo.startsWith(alipayGatewayUrl)) {
    await pushNamedRoute('/alipayWebview', { url: payInfo })
    return { event: 'returned' }
  }
  const status = await alipayPay(payInfo)
  return status === undefined ? notHandedOver : { event: alipayEvent(status) }
}

/** The result comes later as a WeChat response, if at all. */
export const prepareWeChat: Prepare = async ({ order }) => {
  const payment = readWeChatPayment(await payApi.startWeChatPayment(order))
  return async () => (payment?.sign && (await wechatPay(payment)) ? {} : notHandedOver)
}

export const prepareBankPage: Prepare = async ({ order }) => {
  const { code, url, localOrderId } = await payApi.startBankPayment(order)
  return async () => {
    if (code !== '1' || !url) return notHandedOver
    const appBar = <BuildAppBar title="收银台" onBack={goBack} />
    const page = { url, orderId: localOrderId, refresh: false, appBar }
    const event = (await pushNamedRoute('/payWebview', page)) as PaymentEvent | undefined
    return event ? { event } : leftOpen
  }
}

export const prepareBankCard: Prepare = async ({ order, amount, card }) => {
  if (!card) return async () => ({ event: 'cancelled', message: '您还未绑定银行卡，无法支付' })
  const payment = await payApi.startCardPayment(order, card.id)
  return async () => {
    if (!payment.localOrderId) return notHandedOver
    let isUncertain = false
    const confirm = (code: string) =>
      withdrawService.submitPayConfirm(code, payment).catch((error) => {
        // The payment may have been made although the reply is lost.
        isUncertain ||= !isRefusal(error)
        throw error
      })
    const dialog = <JoinMemberPayDialog amount={amount} card={card} confirm={confirm} />
    if (await showAppDialog<true>(dialog)) return { event: 'paid' }
    return isUncertain ? { event: 'returned' } : calledOff
  }
}
