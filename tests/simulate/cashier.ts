import { CashierPageState } from '#/account/cashier/CashierPageState.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { installPayingApps } from './kit/payingApps.ts'
import { refuse } from './kit/play.ts'
import { simulate } from './kit/simulate.ts'

const sold = { rechargeId: 'r3', platform: 'p', price: 9900, rechargeType: 0, valid: 365 }

/** A membership is paid once, unless the user has agreed to pay again, and its success shows. */
simulate('cashier', async (play) => {
  const user = { id: 7, level: 0, paidUntil: 2026 }
  let payments = 0
  let mayPay = true
  /** When the membership has come that the user has paid for, until they are asked whether they want another. */
  let arrivedAt = Number.POSITIVE_INFINITY
  /** Whether the user has paid in this cashier, as far as they know. */
  let hasPaid = false
  function takeMoney() {
    play.check(mayPay, 'paid twice without a question')
    play.say('the money is taken')
    payments++
    mayPay = false
    hasPaid = true
    const arrive = () => {
      Object.assign(user, { level: 3, paidUntil: user.paidUntil + 1 })
      play.say('the membership is there')
      arrivedAt = Date.now()
    }
    setTimeout(arrive, play.random() * play.pick([3000, 20_000]))
  }
  const grades = [{ grade: 3, money: '99', validDate: 365, rechargeId: sold.rechargeId }]
  await play.begin({
    '/tk/user/get': () => ({ ...user, paidUntil: `${user.paidUntil}-05-01` }),
    '/app/pay/config': () => ({ alipay: true, wechat: true, bank: true, bankBind: true }),
    '/recharge/coupon': () => ({ coupon: '5' }),
    '/tk/user/bank/list': () => [{ id: 1, bankNo: '1', bankNoFull: '1', phone: '1' }],
    '/user/card': () => ({ contractPath: 'contract' }),
    '/user/level/grade': () => ({
      multiList: [{ name: 'g', key: 'level', expKey: 'paidUntil', platform: 'p', list: grades }],
    }),
    '/pay/bind': () => true,
    '/pay/channel'({ body }) {
      // It may have come while this payment was being prepared.
      play.check(Date.now() < arrivedAt + 12_000, 'pays once more for a membership that is there')
      return [
        { payInfo: 'order=1' },
        { prepayid: 'p', sign: 's' },
        { code: '1', url: 'https://bank', localOrderId: 'l' },
        { localOrderId: 'l', bizSn: 'b' },
      ][body.payType - 1]
    },
    '/pay/confirm'({ body }) {
      if (body.code !== 'right') refuse('验证码错误')
      takeMoney()
      return { confirm: true }
    },
  })

  play.world = {
    'another phone pays': () => {
      if (play.chance(0.7)) return false
      payments++
      Object.assign(user, { level: 3, paidUntil: user.paidUntil + 1 })
    },
    'the operator ends the membership': () => {
      if (play.chance(0.8)) return false
      Object.assign(user, { level: 0, paidUntil: 2026 })
    },
  }

  let state!: CashierPageState
  const comeBack = () => state.comeBack()
  installPayingApps(play, takeMoney, comeBack)
  let successes = 0
  function open() {
    const closed = play.open('/cashierPage', sold)
    const { page } = play
    hasPaid = false
    state = new CashierPageState(sold, closed, () => {
      successes++
      play.check(successes <= payments, 'success without a payment')
      navigatorContext.close(page, true)
    })
    state.start()
  }
  open()
  const pay = () => state.canPay && state.confirmCashierPayment()
  const taps = {
    'chooses a way': () => state.choose(play.pick(state.channels)),
    pays: pay,
    'pays again': pay,
    leaves() {
      if (!play.chance(0.3)) return false
      navigatorContext.close(play.page)
      open()
    },
  }
  const elsewhere = {
    async answer(question: string, { confirm }: { confirm?: (code: string) => Promise<void> }) {
      if (question.startsWith('支付结果')) return hasPaid
      if (!confirm) {
        mayPay ||= play.chance(0.5)
        if (mayPay) arrivedAt = Number.POSITIVE_INFINITY
        return mayPay
      }
      const code = play.pick(['right', 'right', 'wrong'])
      return confirm(code).then(
        () => true,
        () => undefined,
      )
    },
    pages: {
      '/payWebview'() {
        const isPaid = play.chance(0.6)
        if (isPaid) takeMoney()
        setTimeout(comeBack)
        const result = play.pick([isPaid ? 'paid' : 'refused', 'returned', undefined])
        // Whoever leaves before the end is not told that the money has gone.
        hasPaid &&= result !== undefined
        return result
      },
    },
  }
  await play.act(25, taps, elsewhere)
  await play.settle(elsewhere)
  if (play.page.leaving) return
  play.check(!state.payment.isUnderWay, 'the payment never ends', state.payment.stage)
  play.check(!hasPaid, 'paid, but the cashier does not say so', state.payment.stage)
})
