import { makeAutoObservable, observableRef, observableShallow } from 'mobx'

/** What a page of a list brings: its items with the total count, or with a cursor for the next page. */
export interface ListPage<Item> {
  items: Item[]
  total?: unknown
  cursor?: unknown
}

/** Values of `flag` that are no time stamp. */
export const listStatus = {
  loading: 0,
  failed: 1,
  failedWithItems: -1,
  empty: 2,
  emptyLaterPage: -2,
} as const

export const networkFailure = '网络异常'
const itemsPerPage = 10

/** The state of one paged list, or of one loaded object. */
export class PagedListController<Item = unknown, Value = unknown> {
  /** A value of `listStatus`, or the time of the last load that left items here. */
  flag: number
  msg = ''
  /** The next page to ask for. */
  page = 1
  hasNext = true
  cursor: string | undefined
  /** A side list that some blocks fill beside their items. */
  value: unknown[]
  items: Item[] = []
  object: Value | undefined

  private request = 0
  private running: Promise<number> | undefined

  constructor(start: { object?: Value; value?: unknown[]; flag?: number } = {}) {
    this.object = start.object
    this.value = start.value ?? [0]
    this.flag = start.flag ?? listStatus.loading
    makeAutoObservable<this, 'request' | 'running'>(this, {
      items: observableShallow,
      value: observableRef,
      object: observableRef,
      request: false,
      running: false,
    })
  }

  get hasFailed() {
    return isFailure(this.flag)
  }

  /**
   * Loads the next page, or the first one anew. There is one request at a time: a call for the next
   * page while one runs waits for that one, and a refresh makes every earlier reply come too late:
   * whoever waits for it hears how the newest load ended.
   * `fetchPage` answers null when no reply came.
   */
  load(refresh: boolean, fetchPage: (page: number) => Promise<ListPage<Item> | null>): Promise<number> {
    if (!refresh && this.running) return this.running
    const request = ++this.request
    this.running = this.loadPage(refresh, () => request === this.request, fetchPage)
    return this.running
  }

  private async loadPage(
    refresh: boolean,
    isNewest: () => boolean,
    fetchPage: (page: number) => Promise<ListPage<Item> | null>,
  ): Promise<number> {
    let reply: ListPage<Item> | null = null
    try {
      reply = await fetchPage(refresh ? 1 : this.page)
    } catch (error) {
      console.error(error)
    }
    if (!isNewest()) return this.running ?? this.flag
    this.running = undefined
    // What is no list cannot be shown; the user may try again.
    if (!Array.isArray(reply?.items)) this.setListStatus(networkFailure)
    else if (reply.total === undefined) this.appendPageItems(reply.items, refresh, reply.cursor ?? '')
    // A count that is no number ends the list, so that the same page is not asked for again.
    else this.applyPageResult(reply.items, refresh, Number(reply.total))
    return this.flag
  }

  /** Forgets the items, for another filter, tab or platform; a reply that is still on its way is dropped. */
  restart() {
    this.request++
    this.running = undefined
    this.items = []
    this.page = 1
    this.cursor = undefined
    this.hasNext = true
    this.flag = listStatus.loading
  }

  applyPageResult(items: Item[], refresh: boolean, total: unknown) {
    this.addItems(items, refresh)
    this.updateHasNextByTotal(total)
  }

  appendPageItems(items: Item[], refresh: boolean, cursor: unknown) {
    this.addItems(items, refresh)
    this.updateHasNextByCursor(cursor)
  }

  /** Records a failure. */
  setListStatus(message: string) {
    this.flag = this.items.length ? listStatus.failedWithItems : listStatus.failed
    this.msg = message
  }

  setLoaderObject(object: Value) {
    this.object = object
    this.stampLoaderTime()
  }

  stampLoaderTime() {
    this.flag = Date.now()
  }

  /** The state as plain data. */
  listStateToJson() {
    const { flag, msg, page, hasNext, value, items, object } = this
    return { flag, msg, page, hasNext, value: [...value], list: [...items], object }
  }

  private addItems(items: Item[], refresh: boolean) {
    if (refresh) this.page = 1
    this.items = refresh ? items.slice() : [...this.items, ...items]
    this.msg = '请求成功'
  }

  private updateHasNextByTotal(total: unknown) {
    if (typeof total === 'number') this.turnPage(this.page * itemsPerPage < total)
  }

  private updateHasNextByCursor(cursor: unknown) {
    if (typeof cursor !== 'string' && typeof cursor !== 'number') return
    this.cursor = String(cursor)
    this.turnPage(typeof cursor === 'number' ? cursor > 0 : cursor !== '' && cursor !== '0')
  }

  private turnPage(hasNext: boolean) {
    this.hasNext = hasNext
    if (this.items.length) this.stampLoaderTime()
    else this.flag = this.page === 1 ? listStatus.empty : listStatus.emptyLaterPage
    if (hasNext) this.page++
  }
}

/** Whether the result of a load, the `flag` that it left, tells a failure. */
export function isFailure(flag: unknown): boolean {
  return flag === listStatus.failed || flag === listStatus.failedWithItems
}
