import { makeAutoObservable, observable } from 'mobx'
import type { Fen } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { type ListPage, PagedListController } from '#/net/PagedListController.ts'
import { askServer } from '#/ui/askServer.ts'

/** Goods of the mall that the user has marked or looked at. */
export interface OwnGoods {
  spuId: number
  spuName: string
  picUrl: string
  price: Fen
}

interface Source<Item> {
  fetchPage: (page: number) => Promise<ListPage<Item>>
  /** The id by which `removeItems` removes an item. */
  idOf: (item: Item) => number
  removeItems: (ids: number[]) => Promise<unknown>
  /** Loads the item again after the user has been on the page of its goods; undefined when it has left the list. */
  findAgain: (item: Item) => Promise<Item | undefined>
}

/** A list of the user's goods. In its edit mode several can be chosen and removed together. */
export class OwnGoodsState<Item extends OwnGoods = OwnGoods> {
  readonly goods: PagedListController<Item>
  isEditing = false
  readonly #chosen = observable.set<number>()
  readonly #source: Source<Item>

  constructor(source: Source<Item>) {
    this.#source = source
    this.goods = new PagedListController(source.fetchPage, { keyOf: source.idOf })
    makeAutoObservable(this)
  }

  start() {
    void this.goods.refresh()
  }

  /** Opens the goods, and updates their item afterwards, since the user may have changed it there. */
  async open(item: Item) {
    const { spuId: id, spuName: name, picUrl } = item
    await pushNamedRoute('/mallGoodsDetailPage', { id, name, picUrl })
    const found = await this.#source.findAgain(item).catch(() => item)
    if (found) this.goods.replace(found, item)
    else this.goods.remove((other) => this.#source.idOf(other) === this.#source.idOf(item))
  }

  get selected(): Item[] {
    return this.goods.items.filter((item) => this.isSelected(item))
  }

  get isAllSelected(): boolean {
    const { length } = this.selected
    return length > 0 && length === this.goods.items.length
  }

  isSelected(item: Item): boolean {
    return this.#chosen.has(this.#source.idOf(item))
  }

  toggleEditing() {
    this.isEditing = !this.isEditing
    this.#chosen.clear()
  }

  toggle(item: Item) {
    const id = this.#source.idOf(item)
    if (!this.#chosen.delete(id)) this.#chosen.add(id)
  }

  toggleAll() {
    const { idOf } = this.#source
    this.#chosen.replace(this.isAllSelected ? [] : this.goods.items.map(idOf))
  }

  remove(items: Item[]) {
    const ids = items.map(this.#source.idOf)
    return this.takeOut(
      () => this.#source.removeItems(ids),
      (item) => ids.includes(this.#source.idOf(item)),
    )
  }

  /** Runs a request that removes items. After a failure some may have been removed, so the list loads again. */
  async takeOut(request: () => Promise<unknown>, isGone: (item: Item) => boolean) {
    if (!(await askServer(request))) {
      void this.goods.refresh()
      return
    }
    this.goods.remove(isGone)
    if (this.isEditing) this.toggleEditing()
  }
}
