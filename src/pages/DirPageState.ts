import { computedStruct, makeAutoObservable, observableRef, reaction } from 'mobx'
import { pause } from '#/lib/timers.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PlatformSearch } from '#/rebate/search/results/PlatformSearch.ts'
import { currentCity } from '#/store/currentCity.ts'
import { needsNewerVersion, type PageProperty } from '#/store/template.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { componentViews } from './components.tsx'
import { keepUnchangedParts, type PageLayout, readPageLayout } from './pageLayout.ts'
import { PageLoad } from './useComponentData.ts'

interface DirPageOptions {
  /** The settings of the page, where they are known already. It follows them when they change. */
  pageProperty?: () => PageProperty | undefined
  loadProperty: () => Promise<PageProperty>
  keyword?: string
  /** The components that the page knows. */
  views?: typeof componentViews
  /** Runs beside each pull to refresh; its result is false when that has failed. */
  onRefresh?: () => unknown
}

const longestRefresh = 10_000

/** A page that the server lays out. What it shows follows from its settings; here is what changes. */
export class DirPageState {
  readonly page: LoadedValue<PageProperty>
  /** Another one makes the components load anew, and the goods with them. */
  pageLoad = new PageLoad()
  /** For a page that shows search results. */
  readonly search: PlatformSearch
  readonly views: typeof componentViews

  readonly #closed: AbortSignal
  readonly #options: DirPageOptions
  #layout: PageLayout | undefined
  /** Several reloads may wait for the same goods. */
  readonly #waitingForGoods: ((arrived: boolean) => void)[] = []

  constructor(closed: AbortSignal, options: DirPageOptions) {
    this.#closed = closed
    this.#options = options
    this.page = new LoadedValue(options.loadProperty)
    this.search = new PlatformSearch(options.keyword ?? '')
    this.views = options.views ?? componentViews
    makeAutoObservable<this, 'property'>(this, {
      pageLoad: observableRef,
      views: false,
      property: computedStruct,
    })
  }

  start() {
    // Another city has other shops, wherever it was chosen.
    const forgetShops = () => this.search.forget((platform) => platform === 'mt')
    reaction(currentCity, forgetShops, { signal: this.#closed })
    if (!this.property) void this.page.refresh()
  }

  /** The way on from a page that did not come, or from an empty one whose settings may come anew. */
  get retry(): (() => unknown) | undefined {
    return this.emptiness ? this.#options.onRefresh : () => this.page.retry()
  }

  private get property() {
    return this.#options.pageProperty?.() ?? this.page.value
  }

  get layout() {
    const layout = this.property && readPageLayout(this.property, this.views)
    this.#layout = layout && this.#layout ? keepUnchangedParts(layout, this.#layout) : layout
    return this.#layout
  }

  private get hasGoodsList() {
    return Boolean(this.layout?.goodsList || this.layout?.goodsTabs.length)
  }

  /** The message in place of a page on which there is nothing to show, or "". */
  get emptiness(): string {
    const { layout, property } = this
    if (layout?.isUnknown) return needsNewerVersion
    if (!layout || layout.backgroundImage || layout.headerRows.length > 0) return ''
    return property?.components?.length ? '' : '暂无数据'
  }

  /** Loads components and goods anew, and returns whether they came. */
  async reloadGoodsList(): Promise<boolean> {
    const beside = this.#options.onRefresh?.()
    this.startLoad()
    const arrived = Promise.all([this.waitForPage(), beside]).then((results) => !results.includes(false))
    return Promise.race([arrived, pause(this.#closed, longestRefresh).then(() => false)])
  }

  private startLoad() {
    this.pageLoad = new PageLoad()
  }

  private waitForPage() {
    if (this.search.platform !== undefined) return this.search.refresh()
    return this.hasGoodsList ? this.waitForGoods() : this.waitForComponents()
  }

  private waitForGoods() {
    return new Promise<boolean>((resolve) => this.#waitingForGoods.push(resolve))
  }

  private async waitForComponents() {
    const { pageLoad } = this
    // They begin to load once they are drawn again.
    await pause(this.#closed, 0)
    return pageLoad.hasArrived()
  }

  onReloadComplete(arrived: boolean) {
    for (const complete of this.#waitingForGoods.splice(0)) complete(arrived)
  }

  searchPageKeyword(keyword: string) {
    this.search.search(keyword)
    this.startLoad()
  }

  /** Returns whether the user has chosen a city for the shops around. */
  async askLocationForNearbyShops(): Promise<boolean> {
    const wantsCity = await showTipConfirmDialog('需要获取您的定位信息来展示附近商家，是否前往定位？', {
      confirmText: '去定位',
      cancelText: '取消',
    })
    const city = wantsCity && (await pushNamedRoute('/cityList'))
    if (!city) return false
    this.search.sort('mt', 6)
    return true
  }
}
