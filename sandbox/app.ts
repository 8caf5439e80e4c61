/*
 * Joins the Hono apps of all areas into one server. A request under /app-api passes four
 * middlewares in the order of their registration, then the areas, also in order, until one
 * answers; on the way back the accounts are kept. Pages, pictures and files hang directly on the
 * outer app and pass none of these middlewares. A separate path test tells callers which requests
 * belong here, and has to keep pace with the prefixes that are mounted.
 */
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { keepAccounts } from './accounts/accounts.ts'
import { agreementPages } from './areas/account/agreements.ts'
import { bankCards } from './areas/account/bankCards.ts'
import { bankPages } from './areas/account/bankPages.ts'
import { captcha } from './areas/account/captcha.ts'
import { contracts } from './areas/account/contracts.ts'
import { earnings } from './areas/account/earnings.ts'
import { feedback } from './areas/account/feedback.ts'
import { identity } from './areas/account/identity.ts'
import { member } from './areas/account/member.ts'
import { memberAuth } from './areas/account/memberAuth.ts'
import { membershipPayments } from './areas/account/membershipPayments.ts'
import { orders } from './areas/account/orders.ts'
import { relations } from './areas/account/relations.ts'
import { rememberSearches, searches } from './areas/account/searches.ts'
import { tk } from './areas/account/tk.ts'
import { tkPublic } from './areas/account/tkPublic.ts'
import { user } from './areas/account/user.ts'
import { withdrawals } from './areas/account/withdrawals.ts'
import { baodan, mealOrders } from './areas/activities/baodan.ts'
import { giftMoney } from './areas/activities/giftMoney.ts'
import { activities } from './areas/activities/outsideActivities.ts'
import { signIn } from './areas/activities/signIn.ts'
import { taskRedPacketOffers, taskRedPackets } from './areas/activities/taskRedPackets.ts'
import { tasks, watchTasks } from './areas/activities/tasks.ts'
import { app } from './areas/app.ts'
import { assistant } from './areas/assistant/assistant.ts'
import { kefu } from './areas/assistant/kefu.ts'
import { infra } from './areas/infra.ts'
import { mallActivities } from './areas/mall/activities.ts'
import { addresses } from './areas/mall/addresses.ts'
import { afterSales } from './areas/mall/afterSales.ts'
import { cart } from './areas/mall/cart.ts'
import { coupons } from './areas/mall/coupons.ts'
import { mallGroups } from './areas/mall/groups.ts'
import { mallOrders } from './areas/mall/orders.ts'
import { ownGoods } from './areas/mall/ownGoods.ts'
import { pay } from './areas/mall/pay.ts'
import { pickUpStoreRoutes } from './areas/mall/pickUpStores.ts'
import { pickUps } from './areas/mall/pickUps.ts'
import { pointsMall } from './areas/mall/pointsMall.ts'
import { products } from './areas/mall/products.ts'
import { mallSignIn } from './areas/mall/signIn.ts'
import { wallet } from './areas/mall/wallet.ts'
import { pictures } from './areas/pictures.ts'
import { buyers } from './areas/platforms/buyers.ts'
import { channels } from './areas/platforms/channels.ts'
import { goodsLinks } from './areas/platforms/goodsLinks.ts'
import { ku } from './areas/platforms/ku.ts'
import { localLife } from './areas/platforms/localLife.ts'
import { platformAuth } from './areas/platforms/platformAuth.ts'
import { jd, mt, pdd, taokeSelf, vip } from './areas/platforms/platforms.ts'
import { priceAlerts } from './areas/platforms/priceAlerts.ts'
import { priceHistory } from './areas/platforms/priceHistory.ts'
import { priceProtection } from './areas/platforms/priceProtection.ts'
import { sharedGoods, shortLinks } from './areas/platforms/sharedGoods.ts'
import { tao } from './areas/platforms/tao.ts'
import { promotion } from './areas/promotion.ts'
import { system } from './areas/system.ts'
import { brokerage } from './areas/team/brokerage.ts'
import { fans } from './areas/team/fans.ts'
import { leader } from './areas/team/leader.ts'
import { testing } from './areas/testing.ts'
import { privateKeyPem } from './secrets.ts'
import { weather } from './weather.ts'

/** The whole backend: a file per server area, all under one path prefix. */
export const sandbox = new Hono()

/**
 * Hono runs handlers in the order of their registration, so the middlewares must stay above the
 * areas: an area mounted before them would answer without them.
 */
const api = new Hono()
api.use(weather)
// Keeps the accounts after the handler is done, so changes made by the request are included.
// Called before next(), it would miss them until the following request.
api.use(async (_, next) => {
  await next()
  keepAccounts()
})
// This one and the next are registered below the keeping of accounts, so they run inside its
// next(), and what they change in an account before they finish is kept with the same request.
api.use(rememberSearches)
api.use(watchTasks)
api.route('/ai/app', assistant)
// A short prefix may stand before a longer one: a path that this area has no route for falls
// through to the later ones. Only where two areas match the same path does the order decide, and
// the first to answer wins.
api.route('/app', app)
api.route('/app/taoke-goods/price-alert', priceAlerts)
api.route('/app/taoke-goods/price-history', priceHistory)
api.route('/app/taoke-goods/price-protect', priceProtection)
api.route('/baodan', baodan)
api.route('/infra', infra)
api.route('/jd', jd)
api.route('/ku', ku)
api.route('/ku/dy/life', localLife)
api.route('/member', member)
api.route('/member/address', addresses)
api.route('/member/auth', memberAuth)
api.route('/member/sign', mallSignIn)
api.route('/member/sign-in', signIn)
api.route('/mt', mt)
api.route('/pdd', pdd)
api.route('/pay', pay)
api.route('/product', ownGoods)
// Several areas share this prefix. Each adds its own routes, and a request goes on to the next
// area when none of them fits.
api.route('/promotion', promotion)
api.route('/promotion/kefu-message', kefu)
api.route('/promotion', mallActivities)
api.route('/promotion/combination-record', mallGroups)
api.route('/promotion', coupons)
api.route('/system', system)
api.route('/system/captcha', captcha)
api.route('/tao', tao)
api.route('/tao/tlj', giftMoney)
api.route('/taoke-self', taokeSelf)
api.route('/taokemember/brindle-user-task', tasks)
api.route('/taokemember/user-feedback', feedback)
api.route('/taokemember/user-task-hb-config', taskRedPacketOffers)
api.route('/taokemember/user-task-hb-record', taskRedPackets)
// Mounted before tk, so a path that both know is answered here.
api.route('/tk', tkPublic)
api.route('/tk', tk)
api.route('/tk/order', orders)
api.route('/tk/user', earnings)
api.route('/tk/user/history', searches)
api.route('/tk/product/relation', relations)
api.route('/trade', afterSales)
api.route('/trade/cart', cart)
api.route('/trade/delivery/pick-up-store', pickUpStoreRoutes)
api.route('/trade/leader', leader)
api.route('/trade/order', mallOrders)
api.route('/trade/order', pickUps)
// The identity area asks for a sign-in on /card and /face only, so other paths under /user reach
// the user area without passing its check.
api.route('/user', identity)
api.route('/user', user)
api.route('/vip', vip)
// Areas mounted at the root spell out their paths themselves: bankCards has /tk/user/bank/list,
// which becomes /app-api/tk/user/bank/list. A catch-all middleware in one of them would also run
// for the areas mounted after it.
api.route('/', activities)
api.route('/', brokerage)
api.route('/', channels)
api.route('/', fans)
api.route('/', goodsLinks)
api.route('/', shortLinks)
api.route('/', platformAuth)
api.route('/', pointsMall)
api.route('/', products)
api.route('/', wallet)
api.route('/', bankCards)
api.route('/', withdrawals)
api.route('/', membershipPayments)

sandbox.route('/app-api', api)
sandbox.route('/agreements', agreementPages)
// The whole request path is appended to the root, so /help/a.html is read from
// sandbox/files/help/a.html, relative to the directory in which the process was started.
sandbox.use('/help/*', serveStatic({ root: 'sandbox/files' }))
sandbox.route('/bank', bankPages)
sandbox.route('/buyers', buyers)
sandbox.route('/contracts', contracts)
sandbox.route('/go', sharedGoods)
sandbox.route('/meals', mealOrders)
sandbox.route('/pictures', pictures)
sandbox.route('/testing', testing)
sandbox.get('/assets/key/private.pem', (context) => context.text(privateKeyPem))

/**
 * Each prefix mounted on the outer app needs a place in this pattern, or its requests are not
 * recognised. The slash after the prefix is required: /bank/pay/7000000 matches, /bank and
 * /banking/x don't.
 */
export function isSandboxPath(path: string): boolean {
  return /^\/(agreements|app-api|bank|buyers|contracts|go|help|infra|meals|pictures|testing|assets\/key)\//.test(
    path,
  )
}
