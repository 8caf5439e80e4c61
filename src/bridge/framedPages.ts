import type { WebViewEvents } from './pageWebView.ts'
import { reportFromPhone } from './phonePlugin.ts'

interface FramedPage {
  asksFirst: boolean
  /** The addresses that `goBack` returns to, the present one last. */
  visited: string[]
  frame?: HTMLIFrameElement
}

const pages = new Map<string, FramedPage>()

/**
 * Web pages inside a page, as a browser can show them: in a frame without any rights to this
 * application. Links are only seen in pages of the application's own server, and some sites refuse to
 * be framed.
 */
export const framedPages = {
  open({ id, url, asksFirst }: { id: string; url: string; asksFirst: boolean }) {
    window.addEventListener('message', hearLink)
    pages.set(id, { asksFirst, visited: [] })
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
  frame.onload = () => {
    report(id, 'progress', 1)
    report(id, 'visited', url)
  }
  report(id, 'progress', 0.1)
  if (new URL(url).origin === location.origin) frame.srcdoc = (await readPage(url)) + tellLinks
  else frame.src = url
  if (page.frame === frame) document.getElementById(id)?.replaceChildren(frame)
}

async function readPage(url: string) {
  try {
    return await (await fetch(url)).text()
  } catch {
    return ''
  }
}

/** The frame can't be looked into, so its page tells which link was tapped. */
const tellLinks = `<script>
  addEventListener('click', (event) => {
    const link = event.target.closest('a')?.getAttribute('href')
    if (!link || link.startsWith('#')) return
    event.preventDefault()
    parent.postMessage({ link }, '*')
  })
</script>`

function hearLink({ source, data }: MessageEvent) {
  for (const [id, { frame, asksFirst, visited }] of pages) {
    const address = frame?.contentWindow === source && URL.parse(data.link, visited.at(-1))?.href
    if (!address) continue
    if (asksFirst) report(id, 'navigation', address)
    else visit(id, address)
  }
}

function report<Event extends keyof WebViewEvents>(id: string, event: Event, value: WebViewEvents[Event]) {
  reportFromPhone('PageWebView.report', { id, event, value })
}
