/*
 * Renders one agreement as a small HTML page, picked by the name in the address.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { agreements } from '../data/agreements.ts'

/** The documents that the application opens in its web view. */
export const agreementPages = new Hono()

agreementPages.get('/:name', (context) => {
  // The first string is the title, the others are paragraphs. An unknown name gives an empty list,
  // hence no title and a 404.
  const [title, ...paragraphs] = agreements[context.req.param('name')] ?? []
  if (!title) return context.notFound()
  return context.html(html`<!doctype html>
    <html lang="zh-CN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <meta name="color-scheme" content="light dark" />
      <title>${title}</title>
      <style>body { margin: 20px; font: 15px/1.8 system-ui, sans-serif } h1 { font-size: 20px; text-align: center }</style>
      <h1>${title}</h1>
      ${paragraphs.map((paragraph) => html`<p>${paragraph}</p>`)}
    </html>`)
})
