import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { mallCartStore } from '#/mall/cart/MallCartStore.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { cartService } from '#/services/mall/CartService.ts'
import { formatSkuProperties } from '#/services/mall/skuProperties.ts'
import { askServer } from '#/ui/askServer.ts'
import type { GoodsSale } from '../sale/GoodsSale.ts'

/** Opens the order page with the chosen specification. */
export function buyNow(sale: GoodsSale) {
  const { choice, goods, mode, activityId, groups } = sale
  const { offer, count } = choice
  const { id, name, categoryId, picUrl } = goods.value ?? {}
  const { joined } = groups
  if (!offer) return
  const { sku, price, usualPrice = price } = offer
  const item = {
    skuId: sku.id,
    spuId: id,
    count,
    categoryId,
    picUrl: sku.picUrl || picUrl,
    spuName: name,
    price: usualPrice,
    skuText: formatSkuProperties(sku.properties),
  }
  void ensureLoggedIn(() => {
    void pushNamedRoute('/mallOrderConfirmPage', {
      items: [item],
      ...(mode && { [`${mode}ActivityId`]: activityId }),
      ...(mode === 'combination' && joined && { combinationHeadId: joined.id }),
    })
  })
}

/** Adds the chosen specification to the cart, and animates its picture. */
export function addCart(sale: GoodsSale) {
  const { offer, count } = sale.choice
  if (!offer) return
  void ensureLoggedIn(async () => {
    const isAdded = await askServer(() => cartService.addToCart(offer.sku.id, count), { refusal: '加入失败' })
    // Also after a failure, since a request without a reply may have been done.
    void mallCartStore.loadCart()
    if (isAdded) sale.showAdded(offer)
  })
}
