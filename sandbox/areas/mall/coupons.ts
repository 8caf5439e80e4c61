/*
 * Shows coupon templates and lets a user take and look up coupons. Templates leave through
 * `offered`, which fits them to the account; the two routes without `signedIn` pass on whatever
 * `accountOf` finds. `/coupon/take` turns to `takeTemplate`, while the last two routes read the
 * coupons on the account.
 */
import { Hono } from 'hono'
import { accountOf, type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { couponTemplates, fits, offered, takeTemplate } from '../../data/mall/couponTemplates.ts'
import { spuOf } from '../../data/mall/spus.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'

/** Coupons that can be taken, and those that a user holds. */
export const coupons = new Hono<SignedIn>()

coupons.get('/coupon-template/page', signedIn, (context) => {
  const found = couponTemplates.map((template) => offered(template, context.var.account))
  return ok(context, askedPage(context, found))
})

coupons.get('/coupon-template/list', signedIn, (context) => {
  const { spuId, productScope, count } = context.req.query()
  const spu = spuOf(Number(spuId))
  // A template must fit the product and also have the requested scope. An unknown product matches
  // none, so the list is empty.
  const found = couponTemplates.filter(
    (template) => spu && fits(template, spu) && template.productScope === Number(productScope),
  )
  return ok(
    context,
    found.slice(0, Number(count) || 10).map((template) => offered(template, context.var.account)),
  )
})

coupons.get('/coupon-template/list-by-ids', (context) => {
  // The answer follows the order of the templates, not that of the ids, and an id given twice
  // brings one entry.
  const ids = (context.req.query('ids') ?? '').split(',').map(Number)
  return ok(
    context,
    couponTemplates
      .filter(({ id }) => ids.includes(id))
      .map((template) => offered(template, accountOf(context))),
  )
})

coupons.get('/coupon-template/get', (context) => {
  const found = couponTemplates.find(({ id }) => id === Number(context.req.query('id')))
  return found ? ok(context, offered(found, accountOf(context))) : refuse(context, '优惠券不存在')
})

coupons.post('/coupon/take', signedIn, async (context) => {
  const { templateId } = await context.req.json<{ templateId: number }>()
  const found = couponTemplates.find(({ id }) => id === templateId)
  if (!found) return refuse(context, '优惠券不存在')
  // Checked again at the moment of taking, as the client may show an older state. Nothing is
  // awaited between this check and `takeTemplate`, so no other request gets in between.
  if (!offered(found, context.var.account).canTake) return refuse(context, '优惠券已领完或超过领取限制')
  takeTemplate(found, context.var.account)
  return ok(context, true)
})

coupons.get('/coupon/get', signedIn, (context) => {
  // Searches the user's own coupons alone, so the id of somebody else's is answered as not
  // existing.
  const found = context.var.account.coupons.find(({ id }) => id === Number(context.req.query('id')))
  return found ? ok(context, found) : refuse(context, '优惠券不存在')
})

coupons.get('/coupon/page', signedIn, (context) => {
  const { status } = context.req.query()
  // The status arrives as text, so `0` is not empty and does filter; just a missing or empty one
  // lists everything.
  const found = context.var.account.coupons.filter((coupon) => !status || coupon.status === Number(status))
  return ok(context, askedPage(context, found))
})
