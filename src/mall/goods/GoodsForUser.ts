import { makeAutoObservable, reaction } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { mallCartStore } from '#/mall/cart/MallCartStore.ts'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import type { SpuActivity } from '#/services/mall/activities.ts'
import { type Coupon, couponService } from '#/services/mall/CouponService.ts'
import { productFavoriteService } from '#/services/mall/ProductFavoriteService.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'

/** What the page of goods loads for signed-in users only. Guests send none of these requests. */
export class GoodsForUser {
  readonly isFavorite: LoadedValue<boolean>
  readonly coupons: LoadedValue<Coupon[]>
  readonly activities: LoadedValue<SpuActivity[]>
  /** Only loads the cart; `mallCartStore` holds its lines, which the page counts. */
  readonly #cart: LoadedValue<void>
  readonly #spuId: number
  readonly #closed: AbortSignal

  constructor(spuId: number, closed: AbortSignal) {
    const load = <Value>(request: (id: number) => Promise<Value>) =>
      new LoadedValue(keepTryingNewest(() => request(spuId), closed))
    this.#spuId = spuId
    this.#closed = closed
    this.isFavorite = load(productFavoriteService.checkMallFavorite)
    this.coupons = load(couponService.fetchCouponTemplatesForSpu)
    this.activities = load(promotionService.fetchActivitiesBySpuId)
    this.#cart = load(loadCart)
    makeAutoObservable(this)
  }

  /** Also loads when a login ends after the page has opened. */
  start() {
    reaction(
      () => appGlobals.loggedIn,
      () => this.refresh(),
      { signal: this.#closed },
    )
  }

  refresh() {
    if (!appGlobals.loggedIn) {
      this.isFavorite.value = undefined
      return
    }
    for (const each of [this.isFavorite, this.coupons, this.activities, this.#cart]) void each.refresh()
  }

  /** Loads the state again afterwards, since a request without a reply may have been done. */
  toggleMallFavorite() {
    return ensureLoggedIn(async () => {
      const { isFavorite } = this
      const spuId = this.#spuId
      const { deleteMallFavorite, createMallFavorite } = productFavoriteService
      const isWanted = !isFavorite.value
      const isDone = await askServer(() => (isWanted ? createMallFavorite : deleteMallFavorite)(spuId))
      if (isDone) isFavorite.value = isWanted
      if (appGlobals.loggedIn) await isFavorite.refresh()
    })
  }
}

/** Throws when the cart could not be loaded, as `LoadedValue` expects it. */
async function loadCart() {
  if (!(await mallCartStore.loadCart())) throw mallCartStore.failure
}
