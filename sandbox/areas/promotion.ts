import { Hono } from 'hono'
import { articles } from '../data/pages/articles.ts'
import { pages } from '../data/pages/pages.ts'
import { mainTemplate } from '../data/pages/template.ts'
import { ok } from '../reply.ts'

/** Pages that the operator lays out. */
export const promotion = new Hono()

promotion.get('/diy-template/used', (context) => ok(context, mainTemplate))

/** A page is asked for by its id, or by its type: 3 are the search results. */
promotion.get('/diy-page/get', (context) => {
  const id = Number(context.req.query('id') || context.req.query('type'))
  return ok(context, pages.find((page) => page.id === id) ?? {})
})

promotion.get('/article/get', (context) => {
  const { id, title } = context.req.query()
  return ok(
    context,
    articles.find((article) => article.id === Number(id) || article.title === title),
  )
})
