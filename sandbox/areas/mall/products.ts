/*
 * Answers questions about goods, promotions, categories and comments without asking for a sign-in.
 * Ids arrive as text with commas, which numbers splits, and lists of goods are shortened by
 * listed, while the detail route sends the whole spu. That route also writes to the history when
 * there is an account, and is the only one here that changes data.
 */
import { Hono } from 'hono'
import { accountOf } from '../../accounts/signedIn.ts'
import { promotionsOf } from '../../data/mall/activities.ts'
import { mallCategories } from '../../data/mall/categories.ts'
import { commentsOf } from '../../data/mall/comments.ts'
import { findSpus, type Spu, spuOf } from '../../data/mall/spus.ts'
import { nextId } from '../../nextId.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'

/** The mall's own goods, as anybody may see them. Amounts are in fen. */
export const products = new Hono()

/**
 * The filter drops empty parts before they could become 0: '3,,5' gives 3 and 5, and a missing
 * text gives an empty list.
 */
const numbers = (ids = '') => ids.split(',').filter(Boolean).map(Number)

/** Lists have neither the description nor the specifications. */
const listed = ({ description, skus, sliderPicUrls, ...spu }: Spu) => spu

products.get('/product/spu/page', (context) => {
  const { categoryId, categoryIds, ids, keyword, sortField, sortAsc } = context.req.query()
  // categoryIds wins over categoryId when both are given, and only the exact text 'true' asks for
  // ascending order.
  const found = findSpus({
    keyword,
    sortField,
    ascending: sortAsc === 'true',
    ids: numbers(ids),
    categoryIds: numbers(categoryIds || categoryId),
  })
  const { list, total } = askedPage(context, found)
  // Paging has already happened, so only the goods on this page are looked up and shortened.
  return ok(context, { list: list.map((goods) => goods && listed(spuOf(goods.id) as Spu)), total })
})

products.get('/product/spu/list-by-ids', (context) =>
  ok(
    context,
    numbers(context.req.query('ids')).flatMap((id) => {
      // Unknown ids are left out, and the rest keep the order in which they were asked for.
      const spu = spuOf(id)
      return spu ? listed(spu) : []
    }),
  ),
)

/** Also adds the goods to the user's history. */
products.get('/product/spu/get-detail', (context) => {
  const spu = spuOf(Number(context.req.query('id')))
  if (!spu) return refuse(context, '商品不存在或已下架')
  const records = accountOf(context)?.mall
  if (records) {
    const id = nextId(records.browsed)
    // An earlier record of the same goods is removed and a new one put in front, so goods appear
    // once, latest first. After A and B, seeing B again gives B, A.
    records.browsed = [{ id, spuId: spu.id }, ...records.browsed.filter(({ spuId }) => spuId !== spu.id)]
  }
  return ok(context, spu)
})

products.get('/trade/order/settlement-product', (context) =>
  ok(
    context,
    numbers(context.req.query('spuIds')).flatMap((spuId) => {
      const spu = spuOf(spuId)
      return spu ? { spuId, skus: promotionsOf(spu) } : []
    }),
  ),
)

products.get('/product/category/list', (context) => ok(context, mallCategories))

products.get('/product/category/list-by-ids', (context) => {
  const ids = numbers(context.req.query('ids'))
  return ok(
    context,
    mallCategories.filter(({ id }) => ids.includes(id)),
  )
})

/** The stars of each type of comments. */
const scores: Record<string, number[]> = { 1: [4, 5], 2: [3], 3: [1, 2] }

products.get('/product/comment/page', (context) => {
  const { spuId, type = '' } = context.req.query()
  const spu = spuOf(Number(spuId))
  // Type 2 keeps comments with 3 stars. A type without an entry in scores gives undefined, and the
  // fallback to true then keeps them all.
  const found = (spu ? commentsOf(spu) : []).filter(
    (one) => scores[type]?.includes(Number(one.scores)) ?? true,
  )
  return ok(context, askedPage(context, found))
})
