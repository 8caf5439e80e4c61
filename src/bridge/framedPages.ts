import type { WebViewEvents } from './pageWebView.ts'
import { reportFromPhone } from './phonePlugin.ts'

interface FramedPage {
  asksFirst: boolean
  /** The addresses that `goBack` returns to, the present one last. */
  visited: string[]
}

const pages = new Map<string, FramedPage>()

/**
 * Web pages inside a page, as a browser can show them: in a frame. Links are only seen in pages of
 * this application's own server, and some sites refuse to be framed.
 */
export const framedPages = {
  open({ id, url, asksFirst }: { id: string; url: string; asksFirst: boolean }) {
    pages.set(id, { asksFirst, visited: [] })
    visit(id, url)
  },
  move() {},
  load: ({ id, url }: { id: string; url: string }) => visit(id, url),
  reload: ({ id }: { id: string }) => show(id),
  goBack({ id }: { id: string }) {
    const visited = pages.get(id)?.visited ?? []
    if (visited.length < 2) return { value: false }
    visited.pop()
    show(id)
    return { value: true }
  },
  answerPosition() {},
  close({ id }: { id: string }) {
    pages.delete(id)
    document.getElementById(id)?.replaceChildren()
  },
}

function visit(id: string, url: string) {
  pages.get(id)?.visited.push(url)
  show(id)
}

/** Each address gets a frame of its own, so that the browser's history stays that of the application. */
function show(id: string) {
  const url = pages.get(id)?.visited.at(-1)
  if (!url) return
  const frame = document.createElement('iframe')
  frame.title = url
  frame.style.cssText = 'width: 100%; height: 100%; border: 0; background: white'
  // Another site may not put itself in the place of the application.
  const isOwnPage = new URL(url).origin === location.origin
  if (!isOwnPage) frame.sandbox.value = 'allow-scripts allow-same-origin allow-forms allow-popups'
  frame.src = url
  frame.onload = () => {
    report(id, 'progress', 1)
    report(id, 'visited', url)
    frame.contentDocument?.addEventListener('click', (event) => followLink(id, event))
  }
  report(id, 'progress', 0.1)
  document.getElementById(id)?.replaceChildren(frame)
}

function followLink(id: string, event: MouseEvent) {
  const link = (event.target as Element).closest('a')
  if (!link?.href || link.getAttribute('href')?.startsWith('#')) return
  event.preventDefault()
  if (pages.get(id)?.asksFirst) report(id, 'navigation', link.href)
  else visit(id, link.href)
}

function report<Event extends keyof WebViewEvents>(id: string, event: Event, value: WebViewEvents[Event]) {
  reportFromPhone('PageWebView.report', { id, event, value })
}
