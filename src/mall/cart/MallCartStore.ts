import { makeAutoObservable, reaction } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { cartService } from '#/services/mall/CartService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** The user's cart, which all pages of the mall share. */
class MallCartStore {
  private cart = newCart()

  constructor() {
    makeAutoObservable(this)
  }

  get lineCount(): number {
    const { validList = [], invalidList = [] } = this.cart.value ?? {}
    return validList.length + invalidList.length
  }

  /** A guest has none. */
  async loadCart() {
    if (appGlobals.loggedIn) await this.cart.refresh()
  }

  forget() {
    this.cart = newCart()
  }
}

const newCart = () => new LoadedValue(cartService.fetchCartList)

export const mallCartStore = new MallCartStore()

// Another user has another cart.
reaction(
  () => appGlobals.loggedIn,
  () => mallCartStore.forget(),
)
