import { makeAutoObservable, observableRef } from 'mobx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { pause } from '#/navigator/usePageState.ts'
import { appLog } from '#/net/appLog.ts'
import type { PageProperty } from '#/store/template.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { readPageLayout } from './pageLayout.ts'

interface DirPageOptions {
  /** The settings of the page, where they are known already. */
  pageProperty?: PageProperty
  /** Answers nothing when the server cannot be reached. */
  loadProperty: () => Promise<PageProperty | null>
  keyword?: string
  /** Runs beside each pull to refresh. */
  onRefresh?: () => void
}

const longestRefresh = 10_000

/** A page that the server lays out. What it shows follows from its settings; here is what changes. */
export class DirPageState {
  pageProperty: PageProperty | undefined
  hasFailed = false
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
  private reloadCompleter: PromiseWithResolvers<number> | undefined

  constructor(closed: AbortSignal, options: DirPageOptions) {
    this.closed = closed
    this.options = options
    this.pageProperty = options.pageProperty
    this.keyword = options.keyword ?? ''
    makeAutoObservable<this, 'closed' | 'options' | 'reloadCompleter'>(this, {
      pageProperty: observableRef,
      closed: false,
      options: false,
      reloadCompleter: false,
    })
  }

  start() {
    if (!this.pageProperty) void this.load()
  }

  get layout() {
    return this.pageProperty && readPageLayout(this.pageProperty)
  }

  private get hasGoodsList() {
    return Boolean(this.layout?.goodsList || this.layout?.goodsTabs.length)
  }

  async load() {
    this.hasFailed = false
    let property: PageProperty | null = null
    try {
      property = await this.options.loadProperty()
    } catch (error) {
      appLog('server page', error)
    }
    if (property) this.pageProperty = property
    else this.hasFailed = true
  }

  /** Loads components and goods anew, and answers with the status of the goods. */
  async reloadGoodsList(): Promise<unknown> {
    this.options.onRefresh?.()
    this.refreshToken++
    if (!this.hasGoodsList) return
    this.reloadCompleter = Promise.withResolvers()
    return Promise.race([this.reloadCompleter.promise, pause(this.closed, longestRefresh)])
  }

  onReloadComplete(status: number) {
    this.reloadCompleter?.resolve(status)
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
