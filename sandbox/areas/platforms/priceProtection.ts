import { Hono } from 'hono'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { differenceOf } from '../../data/platforms/watchedPrices.ts'
import { ok, refuse } from '../../reply.ts'

/** What the user has bought, and what it costs by now. */
export const priceProtection = new Hono<SignedIn>()

priceProtection.use('/*', signedIn)

priceProtection.get('/statistics', (context) => {
  const { purchases, wechatNotify } = context.var.account
  const amountOf = (platform: string) =>
    purchases
      .filter((purchase) => purchase.platform === platform)
      .reduce((sum, purchase) => sum + Number(differenceOf(purchase)), 0)
      .toFixed(2)
  return ok(context, {
    tbAmount: amountOf('tb'),
    jdAmount: amountOf('jd'),
    vipAmount: amountOf('vip'),
    totalAmount: '386250.60',
    protectSuccessCount: 21_408,
    protectUserCount: 12_846,
    wechatNotify: Number(wechatNotify),
  })
})

priceProtection.get('/list', (context) => {
  const statuses = context.req.query('protectStatuses')?.split(',').map(Number)
  const found = context.var.account.purchases.filter(
    ({ protectStatus }) => !statuses || statuses.includes(protectStatus),
  )
  return ok(
    context,
    found.map((purchase) => ({ ...purchase, protectAmount: differenceOf(purchase) })),
  )
})

priceProtection.put('/apply', async (context) => {
  const { id } = await context.req.json<{ id: number }>()
  const purchase = context.var.account.purchases.find((candidate) => candidate.id === id)
  if (purchase?.protectStatus !== 0) return refuse(context, '')
  purchase.applyStatus = 1
  return ok(context, true)
})

priceProtection.get('/wechat-notify', (context) => ok(context, Number(context.var.account.wechatNotify)))

priceProtection.put('/wechat-notify', (context) => {
  context.var.account.wechatNotify = context.req.query('wechatNotify') === '1'
  return ok(context, true)
})
