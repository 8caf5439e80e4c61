/*
 * Shows shops whose meals are partly paid back, signs users up for them and follows a signup until
 * the meal is ordered. `/apply` puts the signup into `account.freeMeals`; `/cancel` and the order
 * page of `mealOrders` later change that same object. Its status is not stored but worked out by
 * `mealStatus` for each reply.
 */
import { type Context, Hono } from 'hono'
import { html } from 'hono/html'
import type { Account } from '../../accounts/Account.ts'
import { allAccounts } from '../../accounts/accounts.ts'
import { holdsPlace, type MealSignup, mealStatus, placesLeft } from '../../accounts/freeMeals.ts'
import { accountOf, type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { type MealShop, mealShopsAround } from '../../data/activities/freeMeals.ts'
import { ok, refuse } from '../../reply.ts'
import { minute, timeText } from '../../times.ts'
import { webPage } from '../../webPage.ts'

/** Meals of which a part is paid back, for whoever signs up before they order. */
export const baodan = new Hono<SignedIn>()

const pageSize = 10

type Asking = Pick<Context, 'req'>

/** The ways to a shop, for an order or only to look. */
const waysTo = (context: Asking, name: string, signup = '') => ({
  dpUrl: `imeituan://www.meituan.com/takeout/shop?name=${encodeURIComponent(name)}&event=${signup}`,
  wxAppOrgid: 'gh_23456789abcd',
  wxPath: `/index/pages/shop/shop?event=${signup}`,
  lpUrl: new URL(signup ? `/meals/${signup}` : '/agreements/meals', context.req.url).href,
})

/**
 * `taken` stays out of the reply and shows only through `inventory`, which `placesLeft` works out
 * with the viewer in mind, if there is one. A distance of 2400 metres goes out as '2.4km'.
 */
export const shopReply = (context: Asking, shop: MealShop, viewer?: Account) => ({
  name: shop.name,
  picture: shop.picture,
  deliveryDistance: `${(shop.metres / 1000).toFixed(1)}km`,
  actionUrl: waysTo(context, shop.name),
  planActivityInfoList: shop.activities.map(({ taken, ...activity }) => ({
    ...activity,
    inventory: placesLeft({ ...activity, taken }, viewer),
  })),
})

baodan.post('/tasks', async (context) => {
  const { lat, lng, sort, name = '', pagePvid = '0' } = await context.req.json<Record<string, string>>()
  const found = mealShopsAround(Number(lng), Number(lat)).filter((shop) => shop.name.includes(name))
  // Sorting works in place, here on the new array that `filter` has made. Other values of `sort`
  // keep the order of `mealShopsAround`.
  if (Number(sort) === 1) found.sort((one, other) => one.metres - other.metres)
  // The page mark is an offset sent as text: '0' gives the first ten shops and '10' as the next
  // mark. A next mark is sent even after the last shop, so the end shows only as a short or empty
  // list.
  const start = Number(pagePvid)
  const viewer = accountOf(context)
  return ok(context, {
    poiList: found.slice(start, start + pageSize).map((shop) => shopReply(context, shop, viewer)),
    pagePvId: String(start + pageSize),
    meituanPvId: 'pv-1',
  })
})

baodan.post('/blacklist', async (context) => {
  const { mobile } = await context.req.json<{ mobile: string }>()
  return ok(context, mobile.endsWith('0044'))
})

// Guards only the routes registered below it. The list and the blacklist above answer guests too,
// so a new route's place decides whether it needs a login.
baodan.use('/*', signedIn)

/**
 * What the client sends: a signup without the id and times that the server sets, plus four fields
 * that `/apply` takes out before storing the rest.
 */
type Application = Omit<MealSignup, 'userEventId' | 'applyTime' | 'expireTime'> &
  Record<'lat' | 'lng' | 'meituanPvId' | 'actionUrl', string>

baodan.post('/apply', async (context) => {
  const { lat, lng, meituanPvId, actionUrl, ...application } = await context.req.json<Application>()
  const { account } = context.var
  const { poiEventId } = application
  // The activity is searched only among shops around the given position, so this must be near the
  // one the list was asked for. A missing position falls back to a fixed point.
  const activity = mealShopsAround(Number(lng || 116.4), Number(lat || 39.9))
    .flatMap((shop) => shop.activities)
    .find((candidate) => candidate.poiEventId === poiEventId)
  // A signup that no longer holds its place doesn't block a new one. This comes before the count
  // of places, so someone already signed up isn't told that the places are gone.
  if (account.freeMeals.some((signup) => signup.poiEventId === poiEventId && holdsPlace(signup)))
    return refuse(context, '您已报名该活动，请勿重复报名')
  if (!activity || placesLeft(activity, account) === 0) return refuse(context, '名额已抢光，看看其他店铺吧')
  const applyTime = Date.now()
  // The request's fields are spread first, so the server's id and times win over any of the same
  // name. The id is the time followed by the account's id, so 1712345678901 and account 7 give
  // '17123456789017'.
  const signup: MealSignup = {
    ...application,
    userEventId: `${applyTime}${account.id}`,
    applyTime,
    expireTime: applyTime + 30 * minute,
  }
  // Newest first: `/record/check` takes the first match and so finds the latest signup for an
  // activity.
  account.freeMeals.unshift(signup)
  return ok(context, { userEventId: signup.userEventId })
})

/** Cancelling twice is no mistake. */
baodan.post('/cancel', (context) => {
  const { userEventId } = context.req.query()
  const signup = context.var.account.freeMeals.find((candidate) => candidate.userEventId === userEventId)
  if (!signup || signup.orderTime) return refuse(context, '您已下单，不能取消报名')
  // The signup is marked, not removed, so it still appears in the record list.
  signup.isCancelled = true
  return ok(context, true)
})

const sent = (signup: MealSignup) => ({ ...signup, status: mealStatus(signup) })

baodan.get('/record/list', (context) => {
  const { status } = context.req.query()
  const signups = context.var.account.freeMeals.map(sent)
  // The text '0' is truthy, so it filters by status 0; only a missing or empty `status` gives the
  // full list.
  return ok(context, status ? signups.filter((signup) => signup.status === Number(status)) : signups)
})

baodan.get('/record/check', (context) => {
  const { poiEventId } = context.req.query()
  const signup = context.var.account.freeMeals.find((candidate) => candidate.poiEventId === poiEventId)
  return ok(context, signup && sent(signup))
})

baodan.get('/record/action-url', (context) => {
  const { userEventId = '' } = context.req.query()
  const signup = context.var.account.freeMeals.find((candidate) => candidate.userEventId === userEventId)
  if (!signup) return refuse(context, '没有找到该报名')
  // With the event id, `lpUrl` leads to the signup's own page under `/meals/` instead of the
  // agreement. The expiry goes out as text here, but in milliseconds in the records.
  return ok(context, {
    ...waysTo(context, signup.poiName, userEventId),
    expireTime: timeText(signup.expireTime),
  })
})

/** Stands in for a shop's page at Meituan: here a meal is ordered. */
export const mealOrders = new Hono()

// Has no login to go by, so it searches the signups of all accounts for the event id. Without a
// step the page only shows the state.
mealOrders.get('/:userEventId/:step?', (context) => {
  const signup = allAccounts()
    .flatMap((account) => account.freeMeals)
    .find(({ userEventId }) => userEventId === context.req.param('userEventId'))
  if (!signup) return context.notFound()
  // `??=` keeps the time of the first order when the link is opened again. A signup that has lost
  // its place is not ordered.
  if (context.req.param('step') === 'order' && holdsPlace(signup)) signup.orderTime ??= Date.now()
  const { userEventId, poiName, mobile, orderTime } = signup
  const state = orderTime
    ? html`<p>已下单，骑手正在赶来</p>`
    : html`<p><a href="/meals/${userEventId}/order">提交订单</a></p>`
  return context.html(webPage(poiName, html`<p>下单手机号：${mobile}</p>${state}`))
})
