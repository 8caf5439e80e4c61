/*
 * Shows the balance and the points, lists the records behind them and starts recharges. The
 * transaction and point lists and the summary pass their records through madeWithin before they
 * filter or add them up. Starting a recharge replies with the id of a pay order, while the
 * recharge list is drawn from the money records.
 */
import { Hono } from 'hono'
import { balanceOf, pointsOf } from '../../accounts/ledgers.ts'
import { askForRecharge } from '../../accounts/mall/recharges.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { rechargePackages } from '../../data/mall/walletRecords.ts'
import { askedPage, madeWithin } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'

/** What the user owns: money and points in the mall's wallet. Amounts are in fen. */
export const wallet = new Hono<SignedIn>()

/**
 * This is 50000 yuan in fen, the same limit that the refusal below names, so the two must change
 * together.
 */
const largestRecharge = 5_000_000

wallet.get('/pay/wallet/get', signedIn, (context) => {
  const { account } = context.var
  return ok(context, { balance: balanceOf(account), point: pointsOf(account) })
})

wallet.get('/pay/wallet-transaction/page', signedIn, (context) => {
  const { type } = context.req.query()
  // The comparison with 0 is done before ===. Type 1 keeps income and any other type keeps the
  // rest: for -300 and type 2 both sides are false, so the record stays.
  const found = madeWithin(context, context.var.account.money).filter(
    ({ price }) => !type || price > 0 === (type === '1'),
  )
  return ok(context, askedPage(context, found))
})

wallet.get('/pay/wallet-transaction/get-summary', signedIn, (context) => {
  const prices = madeWithin(context, context.var.account.money).map(({ price }) => price)
  // Expenses are stored as negative prices, and Math.abs makes their sum positive: -300 and -200
  // give 500.
  const sumOf = (some: number[]) => some.reduce((sum, price) => sum + Math.abs(price), 0)
  // One amount is a text, as real servers sometimes reply.
  return ok(context, {
    totalIncome: String(sumOf(prices.filter((price) => price > 0))),
    totalExpense: sumOf(prices.filter((price) => price < 0)),
  })
})

wallet.get('/pay/wallet-recharge-package/list', signedIn, (context) => ok(context, rechargePackages))

wallet.post('/pay/wallet-recharge/create', signedIn, async (context) => {
  const request = await context.req.json<{ payPrice: number; packageId?: number }>()
  const offer = rechargePackages.find(({ id }) => id === request.packageId)
  // Without this an unknown package would fall through to the amount in the request.
  if (request.packageId && !offer) return refuse(context, '充值套餐不存在')
  // The price of a package wins over the payPrice sent with it. Without a package the requested
  // amount counts and the bonus is 0.
  const payPrice = offer?.payPrice ?? request.payPrice
  if (payPrice > largestRecharge) return refuse(context, '单次最多充值 50000 元')
  return ok(context, { payOrderId: askForRecharge(context.var.account, payPrice, offer?.bonusPrice ?? 0) })
})

/** Only recharges that have been paid, and no total. */
wallet.get('/pay/wallet-recharge/page', signedIn, (context) => {
  // Money records without a recharge are dropped. For the others the time of the record goes out
  // as payTime.
  const found = context.var.account.money.flatMap(({ recharge, createTime }) =>
    recharge ? [{ ...recharge, payTime: createTime }] : [],
  )
  return ok(context, { list: askedPage(context, found).list })
})

wallet.get('/member/point/record/page', signedIn, (context) => {
  const { addStatus } = context.req.query()
  // Works like the filter on transactions, but here the text 'true' asks for points gained.
  const found = madeWithin(context, context.var.account.points).filter(
    ({ point }) => !addStatus || point > 0 === (addStatus === 'true'),
  )
  return ok(context, askedPage(context, found))
})
