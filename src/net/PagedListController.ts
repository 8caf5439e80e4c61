import { makeAutoObservable, observableShallow } from 'mobx'
import { NewestLoad } from './NewestLoad.ts'

/** What a page of a list brings: its items with the total count, or with a cursor for the next page. */
export interface ListPage<Item> {
  items: Item[]
  total?: number
  /** "" and "0": there is no next page. */
  cursor?: string
  /** How many items were asked for; 10 if it does not say. */
  pageSize?: number
}

type FetchPage<Item> = (page: number, cursor: string) => Promise<ListPage<Item>>

interface ListOptions<Item> {
  /** Tells an item from others. Lists from which the user can remove something need it. */
  keyOf?: (item: Item) => unknown
}

/** The state of one paged list; `RefreshList` shows it. */
export class PagedListController<Item = unknown> {
  items: Item[] = []
  hasNext = true
  /** Why the last load has failed, or "". Items that were there stay. */
  failure = ''

  private readonly fetchPage: FetchPage<Item>
  private readonly keyOf: (item: Item) => unknown
  private readonly newest = new NewestLoad()
  private isLoaded = false
  private cursor = ''
  private pageSize = 10
  private loadedPages = 0
  /** Items that are gone since the last page came: by so many the later ones have moved up. */
  private removedCount = 0

  constructor(fetchPage: FetchPage<Item>, { keyOf = (item) => item }: ListOptions<Item> = {}) {
    this.fetchPage = fetchPage
    this.keyOf = keyOf
    makeAutoObservable<this, 'fetchPage' | 'keyOf' | 'newest'>(this, {
      items: observableShallow,
      fetchPage: false,
      keyOf: false,
      newest: false,
    })
  }

  get status(): 'loading' | 'failed' | 'empty' | 'ready' {
    if (this.items.length > 0) return 'ready'
    if (this.failure) return 'failed'
    return this.isLoaded && !this.hasNext ? 'empty' : 'loading'
  }

  /** Loads the first page anew and answers whether it came. Every earlier reply comes too late from now on. */
  refresh(): Promise<boolean> {
    return this.newest.run(
      () => this.fetchPage(1, ''),
      (page) => {
        this.items = page.items.slice()
        this.turnTo(1, page)
      },
      this,
    )
  }

  /** Loads the next page. While one is on its way there is no second request. */
  loadMore(): Promise<boolean> {
    if (this.newest.running) return this.newest.running
    const number = Math.floor((this.loadedPages * this.pageSize - this.removedCount) / this.pageSize) + 1
    return this.newest.run(
      () => this.fetchPage(number, this.cursor),
      (page) => {
        const known = new Set(this.items.map(this.keyOf))
        this.items = [...this.items, ...page.items.filter((item) => !known.has(this.keyOf(item)))]
        this.turnTo(number, page)
      },
      this,
    )
  }

  /** Tries again after a failure that left nothing to show. */
  retry(): Promise<boolean> {
    this.failure = ''
    return this.refresh()
  }

  /** Forgets the items and begins anew, for another filter, tab or platform. */
  restart(): Promise<boolean> {
    this.items = []
    this.isLoaded = false
    return this.retry()
  }

  /** Takes out what the server has removed. */
  remove(isGone: (item: Item) => boolean) {
    const left = this.items.filter((item) => !isGone(item))
    this.removedCount += this.items.length - left.length
    this.items = left
    if (left.length === 0 && this.hasNext) void this.loadMore()
  }

  private turnTo(number: number, { items, total, cursor = '0', pageSize = 10 }: ListPage<Item>) {
    this.isLoaded = true
    this.loadedPages = number
    this.removedCount = 0
    this.pageSize = pageSize
    this.cursor = cursor
    const hasMore = total === undefined ? cursor !== '' && cursor !== '0' : number * pageSize < total
    this.hasNext = items.length > 0 && hasMore
  }
}
