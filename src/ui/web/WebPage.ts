import { makeObservable, observable } from 'mobx'
import { openOutside } from '#/bridge/appLauncher.ts'
import { isWebAddress } from '#/bridge/outsideApps.ts'
import { openPageWebView, type PageWebView, type PageWebViewOptions } from '#/bridge/pageWebView.ts'

/** An outside web page inside a page of ours: `closed` aborts when that closes, and `close` closes it. */
export class WebPage {
  /** How much of it has arrived, from 0 to 1. */
  progress = 0
  /** It could not be loaded. */
  isLost = false
  /** The element in whose place it shows. */
  readonly place: { current: HTMLDivElement | null } = { current: null }
  /** Undefined for an address that is not one of the web. */
  view: PageWebView | undefined

  readonly #url: string
  readonly #closed: AbortSignal
  readonly #close: () => void

  constructor(url: string, closed: AbortSignal, close: () => void) {
    this.#url = url
    this.#closed = closed
    this.#close = close
    makeObservable(this, { progress: observable, isLost: observable })
  }

  async open(options: PageWebViewOptions) {
    if (!this.place.current || !isWebAddress(this.#url)) return
    const view = openPageWebView(this.place.current, this.#url, {
      ...options,
      progress: (progress) => {
        this.progress = progress
      },
      failed: (address) => {
        if (isWebAddress(address)) this.isLost = true
        else options.failed?.(address)
      },
    })
    this.view = view
    this.#closed.addEventListener('abort', () => void view.close())
    if (!(await view.opened)) await this.openInBrowser()
  }

  async retry() {
    this.isLost = false
    if (await this.view?.opened) await this.view?.reload()
    else await this.openInBrowser()
  }

  /** For a phone that can't show web pages inside the application. */
  private async openInBrowser() {
    if (this.#closed.aborted) return
    if (await openOutside(this.#url)) this.#close()
    else this.isLost = true
  }

  /** Goes back in the history of the web page. Returns false on its first page. */
  async goBack(): Promise<boolean> {
    const hasGoneBack = (await this.view?.goBack()) ?? false
    if (hasGoneBack) this.isLost = false
    return hasGoneBack
  }
}
