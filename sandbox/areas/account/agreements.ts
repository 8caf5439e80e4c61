/*
 * Shows one agreement, looked up by the name in the path, as a web page.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { agreements } from '../../data/account/agreements.ts'
import { webPage } from '../../webPage.ts'

/** The documents that the application opens in its web view. */
export const agreementPages = new Hono()

agreementPages.get('/:name', (context) => {
  // The first text is the title, the rest are paragraphs. A name without an entry has no title and
  // ends in a 404.
  const [title, ...paragraphs] = agreements[context.req.param('name')] ?? []
  if (!title) return context.notFound()
  return context.html(
    webPage(
      title,
      paragraphs.map((paragraph) => html`<p>${paragraph}</p>`),
    ),
  )
})
