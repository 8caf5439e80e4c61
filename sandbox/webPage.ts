import { html } from 'hono/html'

type Html = ReturnType<typeof html>

/** A page that the application opens in its web view, or friends in their browser. */
export function webPage(title: string, body: Html | Html[] | '' = ''): Html {
  return html`<!doctype html>
    <html lang="zh-CN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <meta name="color-scheme" content="light dark" />
      <title>${title}</title>
      <style>
        body { margin: 20px auto; max-width: 400px; padding: 0 20px; font: 15px/1.8 system-ui, sans-serif }
        h1 { font-size: 20px; text-align: center }
        a { display: block; text-align: center }
        img { width: 100% }
      </style>
      <h1>${title}</h1>
      ${body}
    </html>`
}
