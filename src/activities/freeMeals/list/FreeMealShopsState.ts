import { makeAutoObservable, observableRef } from 'mobx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import {
  baodanService,
  type FreeMealActivity,
  type FreeMealShop,
} from '#/services/activities/BaodanService.ts'
import { readSavedLocation } from '#/services/location.ts'
import { currentCity } from '#/store/currentCity.ts'
import { type FreeMealFilter, visibleFreeMealShops } from './visibleFreeMealShops.ts'

/** What the server is asked for. */
interface Query {
  city: string
  lat: string
  lng: string
  name: string
  nearestFirst: boolean
}

export const orders = ['默认', '距离最近', '无需评价'] as const
type Order = (typeof orders)[number]

/** The most pages to load in one go while the filters hide everything on them. */
const mostPages = 10

const keyOf = ({ name, planActivityInfoList }: FreeMealShop) =>
  [name, ...planActivityInfoList.map(({ poiEventId }) => poiEventId)].join()

/** The shops with free meals around a city. */
export class FreeMealShopsState {
  readonly shops = new PagedListController<FreeMealShop>((page, cursor) => this.fetchPage(page, cursor), {
    keyOf,
  })
  query: Query = { city: currentCity() || '北京', lat: '', lng: '', name: '', nearestFirst: false }
  order: Order = '默认'
  onlyGrabbable = true
  /** How many searches for something to show are running. */
  searches = 0

  readonly #closed: AbortSignal
  readonly #onlyFood: boolean
  /** Of the first page; sign-ups take it along. */
  #meituanPvId = ''

  constructor(closed: AbortSignal, onlyFood: boolean) {
    this.#closed = closed
    this.#onlyFood = onlyFood
    makeAutoObservable(this, { query: observableRef }, { autoBind: true })
  }

  async start() {
    this.search(await savedPosition())
  }

  get filter(): FreeMealFilter {
    const { order, onlyGrabbable } = this
    const onlyFood = this.#onlyFood
    return { withoutReview: order === '无需评价', onlyGrabbable, onlyFood }
  }

  get shown(): FreeMealShop[] {
    return visibleFreeMealShops(this.shops.items, this.filter)
  }

  search(change: Partial<Query>) {
    this.query = { ...this.query, ...change }
    void this.shops.restart()
  }

  /** Only the server knows which shop is the nearest. */
  chooseOrder(order: Order) {
    this.order = order
    const nearestFirst = order === '距离最近'
    if (nearestFirst !== this.query.nearestFirst) this.search({ nearestFirst })
  }

  showOnlyGrabbable(onlyGrabbable: boolean) {
    this.onlyGrabbable = onlyGrabbable
  }

  async chooseCity() {
    const city = await pushNamedRoute('/cityList')
    if (city) this.search({ city: String(city), ...(await savedPosition()) })
  }

  /** Loads on until there is more to see. */
  async loadMore(): Promise<boolean> {
    const { query } = this
    const count = this.shown.length
    this.searches++
    try {
      for (let page = 0; page < mostPages; page++) {
        if (!(await this.shops.loadMore())) return false
        const isDone = this.shown.length !== count || !this.shops.hasNext
        if (isDone || query !== this.query || this.#closed.aborted) break
      }
      return true
    } finally {
      this.searches--
    }
  }

  openShop(poi: FreeMealShop, activity?: FreeMealActivity) {
    void pushNamedRoute('/baodanDetailPage', { poi, activity, meituanPvId: this.#meituanPvId })
  }

  private async fetchPage(page: number, pagePvid: string) {
    const { query } = this
    const { lat, lng, name, nearestFirst } = query
    const { poiList, pagePvId, meituanPvId } = await baodanService.fetchBaodanTasks({
      lat,
      lng,
      name: name || undefined,
      sort: nearestFirst ? 1 : undefined,
      pagePvid: pagePvid || undefined,
    })
    if (page === 1) {
      if (query === this.query) this.#meituanPvId = meituanPvId
      return { items: poiList, cursor: pagePvId }
    }
    // A server that has come to the end may send the last page again.
    const known = new Set(this.shops.items.map(keyOf))
    const hasNew = poiList.some((shop) => !known.has(keyOf(shop)))
    return { items: poiList, cursor: hasNew ? pagePvId || pagePvid : '' }
  }
}

/** The place that the user has chosen last, or Beijing. */
async function savedPosition() {
  const { latitude = 39.903839, longitude = 116.718425 } = (await readSavedLocation()) ?? {}
  return { lat: String(latitude), lng: String(longitude) }
}
