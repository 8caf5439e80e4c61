import type { PluginListenerHandle } from '@capacitor/core'
import { appLog } from '#/net/appLog.ts'
import { framedPages } from './framedPages.ts'
import { isWebAddress } from './outsideApps.ts'
import { phonePlugin } from './phonePlugin.ts'

/** What a web view reports; whoever opens one listens to what it needs. */
export interface WebViewEvents {
  /** How much of the page has arrived, from 0 to 1. */
  progress: number
  /** The page wants to go to this address. It stays where it is until `load` is called. */
  navigation: string
  /** The address of the page that shows now. */
  visited: string
  /** The address of a page that could not be loaded. */
  failed: string
  /** The site that asks for the position; `answerPosition` answers it. */
  position: string
}

type WebViewReport = {
  [Event in keyof WebViewEvents]: { id: string; event: Event; value: WebViewEvents[Event] }
}[keyof WebViewEvents]

interface Address {
  id: string
  url: string
  headers?: Record<string, string>
}

/** Where the web view lies on the screen, in CSS pixels. */
interface Place {
  x: number
  y: number
  width: number
  height: number
}

/**
 * The web view lies behind the application, so that dialogs and messages show over it. Touches in its
 * place are for it where the element named `id` is the uppermost one.
 */
interface PageWebViewPlugin {
  /**
   * With `asksFirst` every later address is reported as a navigation before it loads. With `canPull` the
   * user pulls the page down to load it anew. Only the site `trusted`, an origin, gets rights to camera,
   * microphone and position by itself, each once the phone has asked the user.
   */
  open(
    options: Address & { asksFirst: boolean; canPull: boolean; trusted?: string; place: Place },
  ): Promise<void>
  move(options: { id: string; place: Place }): Promise<void>
  load(options: Address): Promise<void>
  /** Loads the page anew that shows now or has failed. */
  reload(options: { id: string }): Promise<void>
  /** Returns false on the first page. */
  goBack(options: { id: string }): Promise<{ value: boolean }>
  answerPosition(options: { id: string; origin: string; allowed: boolean }): Promise<void>
  close(options: { id: string }): Promise<void>
  addListener(event: 'report', listener: (report: WebViewReport) => void): Promise<PluginListenerHandle>
}

const webViews = phonePlugin<PageWebViewPlugin>('PageWebView', framedPages)

type Listeners = { [Event in keyof WebViewEvents]?: (value: WebViewEvents[Event]) => void }

export interface PageWebViewOptions extends Listeners {
  canPull?: boolean
  /** The origin of a site that may ask the user for the camera, the microphone and the position. */
  trusted?: string
}

export type PageWebView = ReturnType<typeof openPageWebView>

let lastId = 0

/**
 * Shows a web address in the place of an element. With a listener for navigations it asks before each.
 * Only web addresses are ever loaded, since others reach into the phone or into this application.
 */
export function openPageWebView(element: HTMLElement, url: string, options: PageWebViewOptions) {
  const id = `web-view-${++lastId}`
  element.id = id
  const resizes = new ResizeObserver(() => void webViews.move({ id, place: placeOf(element) }))
  let listening: PluginListenerHandle | undefined

  async function open() {
    if (!isWebAddress(url)) return false
    try {
      listening = await webViews.addListener('report', (report) => {
        const listener = options[report.event] as ((value: unknown) => void) | undefined
        if (report.id === id) listener?.(report.value)
      })
      const { canPull = false, trusted, navigation } = options
      const rules = { asksFirst: Boolean(navigation), canPull, trusted }
      await webViews.open({ id, url, ...rules, place: placeOf(element) })
      resizes.observe(element)
      return true
    } catch (error) {
      appLog('web view', error)
      return false
    }
  }

  /** False where the phone has no code for web views. */
  const opened = open()
  return {
    opened,
    async load(address: string, headers?: Record<string, string>) {
      if (isWebAddress(address)) await webViews.load({ id, url: address, headers })
    },
    reload: () => webViews.reload({ id }),
    /** Returns false on the first page. */
    goBack: async () => (await opened) && (await webViews.goBack({ id })).value,
    answerPosition: (origin: string, allowed: boolean) => webViews.answerPosition({ id, origin, allowed }),
    async close() {
      resizes.disconnect()
      if (await opened) await webViews.close({ id })
      await listening?.remove()
    },
  }
}

/** The final place of an element, also while its page is still sliding in. */
function placeOf(element: HTMLElement): Place {
  const place = { x: 0, y: 0, width: element.offsetWidth, height: element.offsetHeight }
  for (let part: Element | null = element; part instanceof HTMLElement; part = part.offsetParent) {
    place.x += part.offsetLeft
    place.y += part.offsetTop
  }
  return place
}
