import { isWebAddress } from './outsideApps.ts'
import type { WebViewEvents } from './pageWebView.ts'
import { reportFromPhone } from './phonePlugin.ts'

interface FramedPage {
  asksFirst: boolean
  canPull: boolean
  trusted?: string
  /** The addresses that `goBack` returns to, the present one last. */
  visited: string[]
  frame?: HTMLIFrameElement
}

const pages = new Map<string, FramedPage>()

/**
 * Web pages inside a page, as a browser can show them: in a frame without any rights to this
 * application. Links and pulls are only seen in pages of the application's own server, and some sites
 * refuse to be framed.
 */
export const framedPages = {
  open({ id, url, ...rules }: Omit<FramedPage, 'visited' | 'frame'> & { id: string; url: string }) {
    window.addEventListener('message', onPageMessage)
    pages.set(id, { ...rules, visited: [] })
    visit(id, url)
  },
  move() {},
  load: ({ id, url }: { id: string; url: string }) => visit(id, url),
  reload: ({ id }: { id: string }) => void show(id),
  goBack({ id }: { id: string }) {
    const visited = pages.get(id)?.visited ?? []
    if (visited.length < 2) return { value: false }
    visited.pop()
    void show(id)
    return { value: true }
  },
  answerPosition() {},
  close({ id }: { id: string }) {
    pages.delete(id)
    document.getElementById(id)?.replaceChildren()
  },
}

function visit(id: string, url: string) {
  // No page takes the place of the present one, whose links still count.
  if (!isWebAddress(url)) return report(id, 'failed', url)
  pages.get(id)?.visited.push(url)
  void show(id)
}

/** Each address gets a frame of its own, so that the browser's history stays that of the application. */
async function show(id: string) {
  const page = pages.get(id)
  const url = page?.visited.at(-1)
  if (!page || !url) return
  const frame = document.createElement('iframe')
  page.frame = frame
  frame.title = url
  frame.style.cssText = 'width: 100%; height: 100%; border: 0'
  frame.sandbox.value = 'allow-scripts allow-forms allow-popups'
  if (new URL(url).origin === page.trusted) frame.allow = 'camera; microphone; geolocation'
  frame.onload = () => {
    report(id, 'progress', 1)
    report(id, 'visited', url)
  }
  report(id, 'progress', 0.1)
  const isOurs = new URL(url).origin === location.origin
  try {
    // Of other servers a browser only finds out whether they can be reached.
    const reply = await fetch(url, isOurs ? {} : { method: 'HEAD', mode: 'no-cors' })
    if (isOurs) frame.srcdoc = (await reply.text()) + touchReporter
    else frame.src = url
    if (page.frame === frame) document.getElementById(id)?.replaceChildren(frame)
  } catch {
    if (page.frame === frame) report(id, 'failed', url)
  }
}

/** A script for the page in the frame, which can't be read from outside: it reports tapped links and pulls. */
const touchReporter = `<script>
  let start
  addEventListener('touchstart', ({ touches }) => {
    start = scrollY > 0 ? undefined : touches[0].clientY
  })
  addEventListener('touchend', ({ changedTouches }) => {
    if (changedTouches[0].clientY - start > 100) parent.postMessage({ pulled: true }, '*')
  })
  addEventListener('click', (event) => {
    const link = event.target.closest('a')?.getAttribute('href')
    if (!link || link.startsWith('#')) return
    event.preventDefault()
    parent.postMessage({ link }, '*')
  })
</script>`

function onPageMessage({ source, data }: MessageEvent) {
  for (const [id, { frame, asksFirst, canPull, visited }] of pages) {
    if (frame?.contentWindow !== source) continue
    if (data.pulled && canPull) void show(id)
    const address = data.link && URL.parse(data.link, visited.at(-1))?.href
    if (!address) continue
    if (asksFirst) report(id, 'navigation', address)
    else visit(id, address)
  }
}

function report<Event extends keyof WebViewEvents>(id: string, event: Event, value: WebViewEvents[Event]) {
  reportFromPhone('PageWebView.report', { id, event, value })
}
