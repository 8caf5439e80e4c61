import { makeAutoObservable } from 'mobx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { pause } from '#/navigator/usePageState.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import type { PageProperty } from '#/store/template.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { readPageLayout } from './pageLayout.ts'

interface DirPageOptions {
  /** The settings of the page, where they are known already. */
  pageProperty?: PageProperty
  loadProperty: () => Promise<PageProperty>
  keyword?: string
  /** Runs beside each pull to refresh. */
  onRefresh?: () => void
}

const longestRefresh = 10_000

/** A page that the server lays out. What it shows follows from its settings; here is what changes. */
export class DirPageState {
  readonly page: LoadedValue<PageProperty>
  /** Another number makes the components and the goods load anew. */
  refreshToken = 0
  keyword: string
  /** How often the user has searched on this page; each search starts without an order. */
  searches = 0
  /** Whose search results are in sight. */
  platform = 'local'
  sortByPlatform: Record<string, number> = {}

  private readonly closed: AbortSignal
  private readonly options: DirPageOptions
  private reloadCompleter: PromiseWithResolvers<boolean> | undefined

  constructor(closed: AbortSignal, options: DirPageOptions) {
    this.closed = closed
    this.options = options
    this.page = new LoadedValue(options.loadProperty)
    this.page.value = options.pageProperty
    this.keyword = options.keyword ?? ''
    makeAutoObservable<this, 'closed' | 'options' | 'reloadCompleter'>(this, {
      closed: false,
      options: false,
      reloadCompleter: false,
    })
  }

  start() {
    if (!this.page.value) void this.page.refresh()
  }

  get layout() {
    return this.page.value && readPageLayout(this.page.value)
  }

  private get hasGoodsList() {
    return Boolean(this.layout?.goodsList || this.layout?.goodsTabs.length)
  }

  /** Loads components and goods anew, and answers whether the goods came. */
  async reloadGoodsList(): Promise<unknown> {
    this.options.onRefresh?.()
    this.refreshToken++
    if (!this.hasGoodsList) return
    this.reloadCompleter = Promise.withResolvers()
    return Promise.race([this.reloadCompleter.promise, pause(this.closed, longestRefresh)])
  }

  onReloadComplete(arrived: boolean) {
    this.reloadCompleter?.resolve(arrived)
  }

  searchPageKeyword(keyword: string) {
    this.keyword = keyword
    this.searches++
    this.sortByPlatform = {}
    this.refreshToken++
  }

  setPlatformSort(platform: string, sort: number) {
    this.sortByPlatform[platform] = sort
  }

  onPlatformPageChanged(platform: string) {
    this.platform = platform
  }

  /** Answers whether the user has chosen a city for the shops around. */
  async askLocationForNearbyShops(): Promise<boolean> {
    const wantsCity = await showTipConfirmDialog('需要获取您的定位信息来展示附近商家，是否前往定位？', {
      confirmText: '去定位',
      cancelText: '取消',
    })
    const city = wantsCity && (await pushNamedRoute('/cityList'))
    if (!city) return false
    this.setPlatformSort('mt', 6)
    void this.reloadGoodsList()
    return true
  }
}
