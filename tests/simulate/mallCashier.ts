import { MallCashierPageState } from '#/mall/cashier/MallCashierPageState.ts'
import { MallPayResultPageState } from '#/mall/cashier/MallPayResultPageState.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { installPayingApps } from './kit/payingApps.ts'
import { phone } from './kit/phone.ts'
import { refuse } from './kit/play.ts'
import { simulate } from './kit/simulate.ts'

const waiting = 0
const paid = 10
const closed = 30
const appOrders: Record<string, string> = { wx_app: '{"prepayid":"p"}', alipay_app: 'order=1' }

/** What the user is told of the payment of an order is what has become of it. */
simulate('mallCashier', async (play) => {
  const order = { status: waiting, price: 100, appId: 1, orderNo: 'o' }
  let hasPaidHere = false
  const takeMoney = () => {
    order.status = paid
    hasPaidHere = true
  }
  /** The server keeps an order open that is being paid. */
  let isPrepared = false
  await play.begin({
    '/pay/order/get': () => order,
    '/pay/wallet/get': () => ({ balance: 500 }),
    '/pay/channel/get-enable-code-list': () => ['wallet', 'wx_app', 'alipay_app', 'mock'],
    '/pay/order/submit'({ body }) {
      if (order.status === paid) refuse('支付单已支付')
      if (order.status === closed) refuse('支付单已关闭')
      const displayContent = appOrders[body.channelCode]
      isPrepared ||= displayContent !== undefined
      if (displayContent) return { status: waiting, displayContent }
      if (play.chance(0.2)) refuse('余额不足')
      takeMoney()
      return order
    },
  })
  play.world = {
    'another phone pays': () => {
      if (order.status !== waiting || play.chance(0.7)) return false
      order.status = paid
    },
    'the order runs out': () => {
      if (order.status !== waiting || isPrepared || play.chance(0.7)) return false
      order.status = closed
    },
  }
  installPayingApps(
    play,
    () => setTimeout(takeMoney, play.random() * 4000),
    () => phone.report('resume'),
  )
  const args = { payOrderId: 1, isCombination: true }
  const end = play.open('/mallCashierPage', args)
  const { page } = play
  let results: ArgumentsOf<'/mallPayResultPage'> | undefined
  const state = new MallCashierPageState(args, end, (_, shown) => {
    play.check(!results, 'two results')
    results = shown as typeof results
    navigatorContext.close(page)
  })
  state.start()
  const pay = () => state.bill.status === 'ready' && state.startPayment()
  const taps = {
    'chooses a way': () => state.channels[0] && state.choose(play.pick(state.channels)),
    pays: pay,
    'pays again': pay,
    'tries again': () => state.bill.status === 'failed' && state.bill.retry(),
  }
  await play.act(15, taps)
  await play.settle()
  if (!results) {
    play.check(!state.payment.isUnderWay, 'the payment never ends', state.payment.stage)
    play.check(!hasPaidHere, 'paid, but the cashier does not say so', state.payment.stage)
    if (order.status === waiting || !state.channel) return
    // What has happened elsewhere comes out with the next tap.
    await play.act(1, { pays: pay })
    await play.settle({ answer: () => true })
    play.check(results, 'paid elsewhere or closed, and still offered for payment')
    return
  }
  play.check(!results.success || order.status === paid, 'success without a payment')
  const result = new MallPayResultPageState(results, play.open('/mallPayResultPage'))
  result.start()
  await play.settle()
  play.check((result.stage === 'paid') === (order.status === paid), 'the result is wrong', result.stage)
})
