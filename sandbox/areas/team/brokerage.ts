import { Hono } from 'hono'
import { earningsOf, feeOf, isSettled } from '../../accounts/earnings.ts'
import { fundRecords } from '../../accounts/fundRecords.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { rankPromoters } from '../../accounts/team/promoters.ts'
import { fansOfLevel, teamOf } from '../../accounts/team/team.ts'
import { addWithdrawal, withdrawalState } from '../../accounts/withdrawals.ts'
import { spuOf } from '../../data/mall/spus.ts'
import { tradeConfig } from '../../data/mall/tradeConfig.ts'
import { askedPage, madeWithin, periodOf } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'
import { isYesterday } from '../../times.ts'

/** What the user earns as a promoter, and how they get it. Amounts are in fen. */
export const brokerage = new Hono<SignedIn>()

brokerage.get('/trade/config/get', (context) => ok(context, tradeConfig))

/** Only who has invited somebody is a promoter. */
brokerage.get('/trade/brokerage-user/get', signedIn, (context) => {
  const { account } = context.var
  const { available, frozen } = earningsOf(account)
  return ok(context, {
    brokerageEnabled: teamOf(account).length > 0,
    nickname: account.nickname,
    avatar: account.avatar,
    brokeragePrice: available,
    frozenPrice: frozen,
  })
})

brokerage.get('/trade/brokerage-user/get-summary', signedIn, (context) => {
  const { account } = context.var
  const { available, frozen } = earningsOf(account)
  const team = teamOf(account)
  const paid = account.withdrawals.filter((withdrawal) => withdrawalState(withdrawal) === 'paid')
  return ok(context, {
    brokeragePrice: available,
    frozenPrice: frozen,
    yesterdayPrice: feeOf(
      account.orders.filter((order) => isSettled(order) && isYesterday(order.unfreezeTime ?? 0)),
    ),
    withdrawPrice: paid.reduce((sum, { price }) => sum + price, 0),
    firstBrokerageUserCount: fansOfLevel(team, 1).length,
    secondBrokerageUserCount: fansOfLevel(team, 2).length,
  })
})

brokerage.get('/trade/brokerage-record/page', signedIn, (context) => {
  const { bizType, status } = context.req.query()
  const found = madeWithin(context, fundRecords(context.var.account)).filter(
    (record) =>
      (!status || record.status === Number(status)) && (!bizType || record.bizType === Number(bizType)),
  )
  return ok(context, askedPage(context, found))
})

/** Between a twentieth and a tenth of the price. */
brokerage.get('/trade/brokerage-record/get-product-brokerage-price', signedIn, (context) => {
  const prices = spuOf(Number(context.req.query('spuId')))?.skus.map(({ price }) => price) ?? []
  if (prices.length === 0) return refuse(context, '商品不存在或已下架')
  return ok(context, {
    brokerageMinPrice: Math.floor(Math.min(...prices) / 20),
    brokerageMaxPrice: Math.floor(Math.max(...prices) / 10),
  })
})

brokerage.get('/trade/brokerage-user/rank-page-by-user-count', signedIn, (context) =>
  ok(
    context,
    askedPage(context, rankPromoters(context.var.account, 'brokerageUserCount', periodOf(context, 'times'))),
  ),
)

brokerage.get('/trade/brokerage-user/rank-page-by-price', signedIn, (context) =>
  ok(
    context,
    askedPage(context, rankPromoters(context.var.account, 'brokeragePrice', periodOf(context, 'times'))),
  ),
)

brokerage.get('/trade/brokerage-user/get-rank-by-price', signedIn, (context) => {
  const { account } = context.var
  const ranking = rankPromoters(account, 'brokeragePrice', periodOf(context, 'times'))
  return ok(context, ranking.findIndex(({ id }) => id === account.id) + 1)
})

const typeNames: Record<number, string> = {
  1: '钱包余额',
  2: '银行卡转账',
  3: '微信收款码',
  4: '支付宝收款码',
  5: '微信零钱',
  6: '支付宝余额',
}

const stateFields = {
  pending: { status: 10, statusName: '审核中' },
  paid: { status: 11, statusName: '提现成功' },
  refused: { status: 20, statusName: '提现失败，已退回' },
}

brokerage.get('/trade/brokerage-withdraw/page', signedIn, (context) => {
  const found = madeWithin(context, context.var.account.withdrawals).map((withdrawal) => ({
    ...withdrawal,
    typeName: typeNames[withdrawal.type],
    ...stateFields[withdrawalState(withdrawal)],
  }))
  return ok(context, askedPage(context, found))
})

/** The fields that a withdrawal needs, by its type. */
const neededFields: Record<number, string[]> = {
  1: [],
  2: ['userAccount', 'userName', 'bankName'],
  3: ['qrCodeUrl'],
  4: ['qrCodeUrl'],
  5: ['userName'],
  6: ['userAccount', 'userName'],
}

brokerage.post('/trade/brokerage-withdraw/create', signedIn, async (context) => {
  const body = await context.req.json<Record<string, unknown>>()
  const [type, price] = [Number(body.type), Number(body.price)]
  const { account } = context.var
  if (!neededFields[type]?.every((field) => body[field])) return refuse(context, '收款信息不完整')
  if (!Number.isInteger(price) || price < tradeConfig.brokerageWithdrawMinPrice)
    return refuse(context, '提现金额过低')
  if (price > earningsOf(account).available) return refuse(context, '可提现佣金不足')
  addWithdrawal(account, type, price)
  return ok(context, true)
})
