import { Hono } from 'hono'
import type { PriceAlert } from '../../accounts/Account.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { goodsById } from '../../data/platforms/goods.ts'
import { nextId } from '../../nextId.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'

/** Goods whose price the user has the server watch. */
export const priceAlerts = new Hono<SignedIn>()

priceAlerts.use('/*', signedIn)

const isReached = ({ alertPrice, currentPrice }: PriceAlert) => currentPrice < alertPrice

/** The goods get a little cheaper with each request, until the user's price is reached. */
function lowerPrices(alerts: PriceAlert[]) {
  for (const alert of alerts) {
    if (!isReached(alert)) alert.currentPrice = Math.round(alert.currentPrice * 96) / 100
  }
}

const asSent = (alert: PriceAlert) => ({
  ...alert,
  goodsUniqueId: `unique-${alert.id}`,
  priceStatus: isReached(alert) ? '已低于监控价' : '高于监控价',
})

priceAlerts.get('/list', (context) => {
  const { status } = context.req.query()
  const { priceAlerts: alerts } = context.var.account
  const found = alerts.filter((alert) => status === '0' || isReached(alert) === (status === '2'))
  const page = askedPage(context, found.map(asSent))
  lowerPrices(alerts)
  return ok(context, page)
})

/** Taobao's goods are known by "tb-123456" and by "123456". */
const numberIn = (goodsId = '') => goodsId.split('-').at(-1)

function findAlert(alerts: PriceAlert[], platform?: string, goodsId?: string) {
  return alerts.find((alert) => alert.platform === platform && numberIn(alert.goodsId) === numberIn(goodsId))
}

priceAlerts.get('/check', (context) => {
  const { platform, goodsId } = context.req.query()
  return ok(context, Boolean(findAlert(context.var.account.priceAlerts, platform, goodsId)))
})

priceAlerts.get('/goods-info', (context) => {
  const { goodsUniqueId, platform } = context.req.query()
  const alert = context.var.account.priceAlerts.find(({ id }) => goodsUniqueId === `unique-${id}`)
  if (!alert) return ok(context)
  const goodsId = `${platform}-${numberIn(alert.goodsId)}`
  return ok(context, { goodsId, title: alert.goodsTitle, img: alert.goodsImg })
})

priceAlerts.post('/', async (context) => {
  const wanted = await context.req.json<Omit<PriceAlert, 'id' | 'shopName' | 'currentPrice'>>()
  const { priceAlerts: alerts } = context.var.account
  if (findAlert(alerts, wanted.platform, wanted.goodsId)) return refuse(context, '该商品已在监控中')
  const goods = goodsById(wanted.goodsId)
  const id = nextId(alerts)
  const currentPrice = Number(goods?.endPrice) || wanted.alertPrice / 0.9
  alerts.unshift({ id, shopName: String(goods?.shopName ?? ''), currentPrice, ...wanted })
  return ok(context, true)
})

priceAlerts.on(['PUT', 'DELETE'], '/:id/:change?', (context) => {
  const { account } = context.var
  const { id, change } = context.req.param()
  const alert = account.priceAlerts.find((candidate) => candidate.id === Number(id))
  if (!alert) return refuse(context, '监控不存在')
  const others = account.priceAlerts.filter((other) => other !== alert)
  if (change === 'alert-price') alert.alertPrice = Number(context.req.query('alertPrice'))
  else account.priceAlerts = change === 'pin' ? [alert, ...others] : others
  return ok(context, true)
})
