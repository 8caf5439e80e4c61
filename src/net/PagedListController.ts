import { makeAutoObservable, observableShallow } from 'mobx'
import { keepUnchanged } from '#/lib/keepUnchanged.ts'
import { type ArrivedPage, fetchPages } from './fetchPages.ts'
import { NewestLoad } from './NewestLoad.ts'
import type { RequestFailure } from './RequestFailure.ts'

/** What a page of a list brings: its items with the total count, or with a cursor for the next page. */
export interface ListPage<Item> {
  items: Item[]
  total?: number
  /** "" and "0": there is no next page. */
  cursor?: string
  /** How many items were asked for; 10 if it does not say. */
  pageSize?: number
}

export type FetchPage<Item> = (page: number, cursor: string) => Promise<ListPage<Item>>

export interface ListOptions<Item> {
  /** What no two items have in common, such as an id. Lists from which the user can remove something need it. */
  keyOf?: (item: Item) => unknown
  /** Leaves out what the list does not show. A page of which nothing is left is followed by the next at once. */
  shows?: (item: Item) => boolean
}

/** The state of one paged list; `RefreshList` shows it. */
export class PagedListController<Item = unknown> {
  items: Item[] = []
  /** How many there are, those that have not been loaded included. */
  total = 0
  hasNext = true
  /** Why the last load has failed. Items that were there stay. */
  failure: RequestFailure | undefined

  readonly #fetchPage: FetchPage<Item>
  readonly #keyOf: (item: Item) => unknown
  readonly #shows: (item: Item) => boolean
  readonly #newest = new NewestLoad()
  private isLoaded = false
  #cursor = ''
  #loadedPages = 0
  /** Since a removal the later items stand further up than the pages tell that are there. */
  #hasMoved = false
  /** What has been removed, replaced or edited: a page that is on its way meanwhile may not know it. */
  #changes: ((item: Item) => Item | undefined)[] = []

  constructor(fetchPage: FetchPage<Item>, options: ListOptions<Item> = {}) {
    const { keyOf = (item) => item, shows = () => true } = options
    this.#fetchPage = fetchPage
    this.#keyOf = keyOf
    this.#shows = shows
    makeAutoObservable(this, { items: observableShallow })
  }

  get status(): 'loading' | 'failed' | 'empty' | 'ready' {
    if (this.items.length > 0) return 'ready'
    if (this.failure) return 'failed'
    return this.isLoaded && !this.hasNext ? 'empty' : 'loading'
  }

  /**
   * Loads the first page, later all that are there, so that users keep their place in the list. Returns whether they
   * came. Every earlier reply comes too late from now on.
   */
  refresh(): Promise<boolean> {
    this.#changes = []
    return this.reload()
  }

  /** Loads only the first page anew, for a list that is pulled down: the user is at its top. */
  refreshFromTop(): Promise<boolean> {
    this.#changes = []
    return this.loadFrom(1, '', () => [])
  }

  /** Loads the next page. While one is on its way there is no second request. */
  loadMore(): Promise<boolean> {
    if (this.#newest.running) return this.#newest.running
    if (this.#hasMoved) return this.reload()
    return this.loadFrom(this.#loadedPages + 1, this.#cursor, () => this.items)
  }

  /** Tries again after a failure that left nothing to show. */
  retry(): Promise<boolean> {
    this.failure = undefined
    return this.refreshFromTop()
  }

  /** Forgets the items and begins anew, for another filter, tab or platform. */
  restart(): Promise<boolean> {
    this.items = []
    this.total = 0
    this.#loadedPages = 0
    this.isLoaded = false
    return this.retry()
  }

  /**
   * Reloads after a change on the server, which may also have come about without a reply. Once it is certain, the
   * former items are not shown any longer, even if the new ones can't be loaded.
   */
  async reloadAfter(isChanged: unknown): Promise<boolean> {
    return (await this.refresh()) || (isChanged ? this.restart() : false)
  }

  /** Takes out what the server has removed. What follows, or is on its way, has moved up, so that all load anew. */
  remove(isGone: (item: Item) => boolean) {
    const { length } = this.items
    this.#changes.push((item) => (isGone(item) ? undefined : item))
    this.items = this.items.filter((item) => !isGone(item))
    this.total -= length - this.items.length
    if (!this.#newest.running && (!this.hasNext || this.#loadedPages === 0)) return
    this.#hasMoved = true
    void this.reload()
  }

  /** Puts an item that has changed into the place of its former self, which may have had another key. */
  replace(item: Item, former: Item) {
    const key = this.#keyOf(former)
    const change = (other: Item) => (this.#keyOf(other) === key ? item : other)
    this.#changes.push(change)
    this.items = this.items.map(change)
  }

  /** Changes an item in place, also where a page that is on its way brings it anew. */
  edit(edited: Item, change: (item: Item) => unknown) {
    const key = this.#keyOf(edited)
    const edit = (item: Item) => {
      if (this.#keyOf(item) === key) change(item)
      return item
    }
    this.#changes.push(edit)
    this.items.forEach(edit)
  }

  private reload(): Promise<boolean> {
    return this.loadFrom(1, '', () => [], this.#loadedPages)
  }

  private loadFrom(number: number, cursor: string, itemsBefore: () => Item[], last = 0): Promise<boolean> {
    return this.#newest.run(
      () => (last > 1 ? this.fetchUpTo(last) : this.fetchNew(number, cursor)),
      (page) => {
        if (this.isRepeated(page)) {
          this.hasNext = false
          return
        }
        const items = last ? keepUnchanged(page.items, this.items) : page.items
        this.items = this.join(itemsBefore(), this.#changes.reduce(applyChange, items))
        this.total = page.total ?? this.items.length
        this.isLoaded = true
        this.#loadedPages = page.number
        this.#hasMoved = false
        this.#cursor = page.cursor
        this.hasNext = page.hasNext
      },
      this,
    )
  }

  /** A server that knows no pages sends the same items for each, perhaps without a total to tell the end. */
  private isRepeated({ total, number, items }: ArrivedPage<Item>): boolean {
    if (total !== undefined || number <= Math.max(this.#loadedPages, 1)) return false
    const known = keepUnchanged(items, this.items.slice(-items.length))
    return items.length > 0 && this.join(this.items, known).length === this.items.length
  }

  /** All pages up to this one in one. */
  private async fetchUpTo(last: number): Promise<ArrivedPage<Item>> {
    const { running } = this.#newest
    const pages = await fetchPages(
      last,
      (number, cursor) => this.fetchPage(number, cursor),
      () => this.#newest.running === running,
    )
    const all = pages.reduce((before, page) => ({ ...page, items: this.join(before.items, page.items) }))
    return all.items.length === 0 && all.hasNext ? this.fetchShown(all.number + 1, all.cursor) : all
  }

  /** What has moved from one page to the next meanwhile comes with both. */
  private join(items: Item[], later: Item[]): Item[] {
    const known = new Set(items.map(this.#keyOf))
    return [...items, ...later.filter((item) => !known.has(this.#keyOf(item)))]
  }

  /** Where a page brings nothing new, but another cursor, the one behind it may. */
  private async fetchNew(number: number, from: string): Promise<ArrivedPage<Item>> {
    const page = await this.fetchShown(number, from)
    const goesOn = page.hasNext && page.cursor !== from && this.isRepeated(page)
    return goesOn ? this.fetchShown(page.number + 1, page.cursor) : page
  }

  /** The next page of which something is shown, or the last one. */
  private async fetchShown(number: number, from: string): Promise<ArrivedPage<Item>> {
    const page = await this.fetchPage(number, from)
    return page.items.length === 0 && page.hasNext ? this.fetchShown(number + 1, page.cursor) : page
  }

  private async fetchPage(number: number, from: string): Promise<ArrivedPage<Item>> {
    const { items, total, cursor = '0', pageSize = 10 } = await this.#fetchPage(number, from)
    const hasMore = total === undefined ? cursor !== '' && cursor !== '0' : number * pageSize < total
    const hasNext = items.length > 0 && hasMore
    return { items: items.filter(this.#shows), total, number, cursor, pageSize, hasNext }
  }
}

function applyChange<Item>(items: Item[], change: (item: Item) => Item | undefined): Item[] {
  return items.flatMap((item) => change(item) ?? [])
}
