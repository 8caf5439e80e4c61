import { Hono } from 'hono'
import { localCategories, localOffers } from '../../data/platforms/localLife.ts'
import { cursorPageOf } from '../../paging.ts'
import { ok } from '../../reply.ts'

/** Group-buying offers of shops around a position. */
export const localLife = new Hono()

localLife.get('/category/list', (context) => ok(context, { list: localCategories }))

localLife.get('/goods/list', (context) => {
  const { page, size, cityCode, categoryId, sort } = context.req.query()
  const found = localOffers(Number(cityCode), Number(categoryId), Number(sort))
  const { list, minId } = cursorPageOf(found, Number(page) || 1, Number(size) || 20)
  return context.json({ code: 0, msg: '', data: list, min_id: Number(minId) })
})
