/*
 * Keeps lists of goods on the account, told apart by the `type` of each entry. Creating, deleting
 * and the status go through the helpers of the accounts area, while the page filters
 * `account.relations` itself.
 */
import { Hono } from 'hono'
import {
  addRelation,
  findRelation,
  type RelatedGoods,
  type RelationType,
  removeRelation,
} from '../../accounts/relations.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { layoutFor } from '../../data/platforms/goods.ts'
import { askedPage } from '../../query.ts'
import { ok } from '../../reply.ts'

/** The user's favourites and footprints over all platforms. */
export const relations = new Hono<SignedIn>()

relations.use('/*', signedIn)

relations.post('/create', async (context) => {
  const { type, ...goods } = await context.req.json<RelatedGoods & { type: RelationType }>()
  addRelation(context.var.account, type, goods)
  return ok(context, true)
})

relations.delete('/delete', (context) => {
  const { type = '', platform = '', goodsId = '' } = context.req.query()
  removeRelation(context.var.account, type, platform, goodsId)
  return ok(context, true)
})

relations.get('/status', (context) => {
  const { platform = '', goodsId = '' } = context.req.query()
  // Only the type 'collect' counts here, and `Boolean` keeps the stored entry out of the reply.
  return ok(context, Boolean(findRelation(context.var.account, 'collect', platform, goodsId)))
})

relations.get('/page', (context) => {
  const { type } = context.req.query()
  // The layout is looked up anew for each request and added to copies, so the stored entries stay
  // without it. An unknown `type` gives an empty list.
  const found = context.var.account.relations
    .filter((relation) => relation.type === type)
    .map((relation) => ({ ...relation, detailId: layoutFor(relation.category) }))
  return ok(context, askedPage(context, found))
})
