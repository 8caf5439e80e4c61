import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { mallCartStore } from '#/mall/cart/MallCartStore.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { cartService } from '#/services/mall/CartService.ts'
import { formatSkuProperties } from '#/services/mall/formatSkuProperties.ts'
import { askServer } from '#/ui/askServer.ts'
import type { GoodsSale } from '../sale/GoodsSale.ts'

/** Leads to the order of what is chosen. */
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

/** Puts it into the cart; the goods are seen to go there. */
export function addCart(sale: GoodsSale) {
  const { offer, count } = sale.choice
  if (!offer) return
  void ensureLoggedIn(async () => {
    const isAdded = await askServer(() => cartService.addToCart(offer.sku.id, count), { refusal: '加入失败' })
    // Also after a failure: a request whose reply got lost has been done all the same.
    void mallCartStore.loadCart()
    if (isAdded) sale.showAdded(offer)
  })
}
