import { Hono } from 'hono'
import { html } from 'hono/html'
import { ok } from '../../reply.ts'
import { webPage } from '../../webPage.ts'

/** Short links, and the page to which those of shared goods lead. */
export const shortLinks = new Hono()
export const sharedGoods = new Hono()

const links: string[] = []

shortLinks.get('/ku/shortLink', (context) => {
  const number = links.push(decodeURIComponent(context.req.query('link') ?? ''))
  return ok(context, { short_url: new URL(`/go/${number}`, context.req.url).href })
})

sharedGoods.get('/goods', (context) => {
  const { t, ep, sp, s, img, an, ku, pwd } = context.req.query()
  const body = html`${img && html`<img src="${img}" alt="" />`}
    <p>券后 ${ep} 元，原价 ${sp} 元，已售 ${s}</p>
    <p>${pwd}</p>
    ${/^https?:/.test(ku ?? '') && html`<p><a href="${ku}">领券购买</a></p>`}
    <p>${an}</p>`
  return context.html(webPage(t ?? '', body))
})

sharedGoods.get('/:number', (context) => {
  const link = links[Number(context.req.param('number')) - 1]
  return link ? context.redirect(new URL(link).href) : context.notFound()
})
