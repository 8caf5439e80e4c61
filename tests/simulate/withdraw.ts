import { addBankCard } from '#/account/bankCards/addBankCard.ts'
import { moneyFigure } from '#/account/funds/moneyFigure.ts'
import { CashWithdrawPageState } from '#/account/withdraw/CashWithdrawPageState.ts'
import { readAmount } from '#/lib/money.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { MallBrokerageWalletPageState } from '#/team/brokerage/wallet/MallBrokerageWalletPageState.ts'
import { MallBrokerageWithdrawPageState } from '#/team/brokerage/withdraw/MallBrokerageWithdrawPageState.ts'
import { phone } from './kit/phone.ts'
import { type Play, refuse } from './kit/play.ts'
import { simulate } from './kit/simulate.ts'

const payoutNumbers = { wallet: 1, bank: 2, weixin: 5, alipay: 6 }
const amounts = ['50', '100', '200']

/** Commission leaves the account once for each success, and as much of it as was in sight at the tap. */
async function begin(play: Play) {
  const account = { commission: 100_000, isCardBound: play.chance(0.6), withdrawals: 0 }
  const withdraw = ({ body }: { body: { type: number; price: number; bankId?: number } }) => {
    if (body.type === payoutNumbers.bank && body.bankId && !account.isCardBound) refuse('提现银行卡未绑定')
    if (body.price > account.commission) refuse('余额不足')
    account.commission -= body.price
    account.withdrawals++
    return { query: 'q' }
  }
  const newCard = (id: number) => ({ id, bankNo: `${id}`, bankNoFull: `${id}`, phone: '13800138000' })
  const cards = [1, 2].map(newCard)
  await play.begin({
    '/tk/user/get': () => ({ id: 7, aliProfile: 'a', realName: '王' }),
    '/trade/brokerage-user/get': () => ({ brokeragePrice: account.commission }),
    '/trade/brokerage-user/get-summary': () => ({ brokeragePrice: account.commission }),
    '/trade/brokerage-withdraw/page': () => ({ list: [], total: 0 }),
    '/trade/config/get': () => ({ brokerageWithdrawTypes: [1], brokerageWithdrawMinPrice: 100 }),
    '/system/dict-data/type': () => [],
    '/tk/withdraw/config': () => ({
      wallet: true,
      bank: true,
      alipay: true,
      weixin: true,
      extractMax: '500',
    }),
    '/tk/user/bank/list': () => cards,
    '/user/card': () => ({ contractPath: 'contract' }),
    '/member/social-user/get': () => ({ openid: '1' }),
    '/tk/user/widthdraw/bank/bind': () => ({ requestNo: 'r', authSn: 'a' }),
    '/tk/user/withdraw/create': withdraw,
    '/trade/brokerage-withdraw/create': withdraw,
  })
  play.world = {
    'another phone withdraws': () => {
      if (account.commission < 5000) return false
      account.commission -= play.pick([5000, account.commission])
    },
    'commission comes in': () => {
      account.commission += 5000
    },
    'the card is unbound': () => {
      account.isCardBound = false
    },
  }
  play.mayArriveLate = true
  const closed = play.open('/withdraw')
  const isShown = () => appGlobals.currentBrokerageUserRecord !== undefined
  const balance = moneyFigure(earningsService.refreshBrokerageUserRecord, closed, isShown)
  void balance.refresh()
  userRefreshNotifier.onChange(closed, () => balance.refresh())

  const inSight = { price: 0, type: 0, bankId: 0 }
  play.onSend = ({ path, body, isRepeated }) => {
    if (!path.endsWith('withdraw/create')) return
    play.check(!isRepeated, 'withdrawn again without a question')
    const isSeen = body.price === inSight.price && body.type === inSight.type
    const isSeenCard = body.type !== payoutNumbers.bank || body.bankId === inSight.bankId
    play.check(isSeen && isSeenCard, 'withdraws something else than in sight', { body, inSight })
  }
  /** The dialog without words asks for the bank's code, which binds the card. */
  const answer = (question: string) => {
    const isAgreed = play.chance(0.7)
    if (isAgreed && !question) account.isCardBound = true
    return isAgreed
  }
  async function end(success: string[]) {
    await play.settle()
    const told = phone.toasts.filter((text) => success.includes(text)).length
    play.check(told <= account.withdrawals, 'success without a withdrawal')
    userRefreshNotifier.notify()
    await play.pass(20_000)
    const shown = appGlobals.currentBrokerageUserRecord?.brokeragePrice
    play.check(shown === account.commission, 'shows another commission', [shown, account.commission])
  }
  const pages = { '/addCard': () => `${cards.push(newCard(cards.length + 1))}` }
  return { account, closed, inSight, answer, end, pages }
}

simulate('withdraw', async (play) => {
  const { inSight, answer, end, pages } = await begin(play)
  const state = new CashWithdrawPageState()
  state.start()
  let chosen = 0
  const choose = (card: number | string) => {
    chosen = Number(card)
    state.chooseCard(card)
  }
  const withdraw = () => {
    if (!state.submitEnabled || !state.payout) return false
    inSight.price = readAmount(state.amount) ?? 0
    inSight.type = payoutNumbers[state.payout.payout]
    inSight.bankId = state.card?.id ?? 0
    const isChosen = !chosen || !state.card || state.card.id === chosen
    play.check(isChosen, 'offers another card than was chosen last', [state.card, chosen])
    return state.onWithdrawPressed()
  }
  const taps = {
    'types an amount': () => state.editAmount(play.pick(amounts)),
    'chooses a way': () => state.choosePayout(play.pick(['wallet', 'bank', 'alipay', 'weixin'])),
    'chooses a card': () => choose(play.pick([1, 2])),
    async 'adds a card'() {
      const added = await addBankCard(state.cards)
      if (added) choose(added)
    },
    withdraws: withdraw,
    'withdraws again': withdraw,
  }
  await play.act(25, taps, { answer, pages })
  await end(['已转入钱包余额', '提现成功'])
})

simulate('withdrawAsPromoter', async (play) => {
  const { account, closed, inSight, answer, end } = await begin(play)
  const state = new MallBrokerageWithdrawPageState(closed)
  state.start()
  let successes = 0
  const taps = {
    'types an amount': () => state.editAmount(play.pick(amounts)),
    'chooses a way': () => state.chooseMethod(state.offeredMethods[0]),
    async withdraws() {
      Object.assign(inSight, { price: readAmount(state.amount), type: state.method?.value })
      if (await state.submitBrokerageWithdraw()) successes++
    },
  }
  await play.act(25, taps, { answer })
  await end([])
  play.check(successes <= account.withdrawals, 'success without a withdrawal')
  play.check(!state.submitting, 'submits for ever')
})

simulate('moveToWallet', async (play) => {
  const { account, closed, inSight, answer, end } = await begin(play)
  const state = new MallBrokerageWalletPageState(closed, 'withdrawals')
  state.start()
  const taps = {
    transfers() {
      const amount = play.pick(amounts)
      Object.assign(inSight, { price: readAmount(amount), type: payoutNumbers.wallet })
      return state.transferCommissionToBalance(amount)
    },
  }
  await play.act(25, taps, { answer })
  await end(['已转入钱包余额'])
  const shown = state.summary.value?.brokeragePrice
  play.check(shown === account.commission, 'the summary shows another commission', [
    shown,
    account.commission,
  ])
})
