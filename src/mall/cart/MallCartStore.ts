import { makeAutoObservable, observable, observableRef, reaction } from 'mobx'
import type { Fen } from '#/lib/money.ts'
import type { CartLine } from '#/services/mall/CartService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { CartLines } from './CartLines.ts'
import { cartChanges } from './cartChanges.ts'

/** The user's cart, which all pages of the mall share. */
class MallCartStore {
  /** In this mode lines are selected to be deleted, not to be ordered. */
  editing = false
  private cart = new CartLines()
  /** The selected lines that can no longer be bought; the server does not keep their selection. */
  readonly #tickedInvalid = observable.set<number>()

  constructor() {
    makeAutoObservable<this, 'cart'>(this, { cart: observableRef })
  }

  get status() {
    return this.cart.status
  }

  get failure() {
    return this.cart.failure
  }

  get allCartItems(): CartLine[] {
    return this.cart.lines.map((line) =>
      this.#tickedInvalid.has(line.id) ? { ...line, selected: true } : line,
    )
  }

  get lineCount(): number {
    return this.allCartItems.length
  }

  get validItems(): CartLine[] {
    return this.allCartItems.filter(({ isValid }) => isValid)
  }

  get selectedItems(): CartLine[] {
    return this.itemsToTick.filter(({ selected }) => selected)
  }

  get isAllCartSelected(): boolean {
    return this.itemsToTick.length > 0 && this.selectedItems.length === this.itemsToTick.length
  }

  get selectedCartTotal(): Fen {
    const ordered = this.validItems.filter(({ selected }) => selected)
    return ordered.reduce((sum, { sku, count }) => sum + sku.price * count, 0)
  }

  private get itemsToTick(): CartLine[] {
    return this.editing ? this.allCartItems : this.validItems
  }

  loadCart(): Promise<boolean> {
    return this.cart.load()
  }

  /** Lines of the cart have been ordered. */
  takeOut(ids: number[]) {
    this.cart.takeOut(ids)
  }

  retry(): Promise<boolean> {
    return this.cart.retry()
  }

  /** Waits until all changes are sent. Returns false if the server has refused one. */
  settle(): Promise<boolean> {
    return this.cart.settle()
  }

  updateCount({ id }: CartLine, count: number) {
    this.cart.change(cartChanges.count(id, count))
  }

  selectSingle(line: CartLine) {
    this.select([line], !line.selected)
  }

  selectAll(selected: boolean) {
    this.select(this.itemsToTick, selected)
  }

  deleteItems(lines: CartLine[]) {
    this.cart.change(cartChanges.deletion(lines.map(({ id }) => id)))
  }

  toggleEditing() {
    this.editing = !this.editing
    this.#tickedInvalid.clear()
  }

  leaveEditing() {
    if (this.editing) this.toggleEditing()
  }

  forget() {
    this.cart.end()
    this.cart = new CartLines()
    this.leaveEditing()
  }

  private select(lines: CartLine[], selected: boolean) {
    for (const { id, isValid } of lines) {
      if (isValid) continue
      if (selected) this.#tickedInvalid.add(id)
      else this.#tickedInvalid.delete(id)
    }
    const ids = lines.filter(({ isValid }) => isValid).map(({ id }) => id)
    if (ids.length > 0) this.cart.change(cartChanges.selected(ids, selected))
  }
}

export const mallCartStore = new MallCartStore()

reaction(
  () => mallCartStore.status === 'empty',
  (isEmpty) => {
    if (isEmpty) mallCartStore.leaveEditing()
  },
)

// Starts with an empty cart when another user logs in.
reaction(
  () => appGlobals.userChanges,
  () => mallCartStore.forget(),
)
