import { reaction } from 'mobx'
import { onResume } from '#/bridge/onResume.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { productService } from '#/services/mall/ProductService.ts'
import { formatSkuProperties } from '#/services/mall/skuProperties.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showSnackText } from '#/ui/showToast.tsx'
import { hasDeliveryTypeConflict } from './hasDeliveryTypeConflict.ts'
import { mallCartStore } from './MallCartStore.ts'

export class MallCartPageState {
  readonly #closed: AbortSignal
  readonly #standsInTab: boolean

  constructor(closed: AbortSignal, standsInTab: boolean) {
    this.#closed = closed
    this.#standsInTab = standsInTab
  }

  start() {
    const reload = () => void mallCartStore.loadCart()
    reaction(() => [appGlobals.userChanges, appGlobals.loggedIn], reload, { signal: this.#closed })
    // A tab loads whenever it is shown.
    if (!this.#standsInTab) onResume(this.#closed, reload)
  }

  /** Loads the cart again, since prices and stock may have changed while the user was editing. */
  toggleEditing() {
    mallCartStore.toggleEditing()
    void mallCartStore.loadCart()
  }

  async confirmDeleteSelected() {
    if (this.isNothingSelected()) return
    const { selectedItems } = mallCartStore
    if (!(await showTipConfirmDialog('确定删除选中的商品吗？', { title: '提示', spends: true }))) return
    mallCartStore.deleteItems(selectedItems)
  }

  /** Opens the order page, once all changes of the cart are sent. */
  async checkoutSelected() {
    if (this.isNothingSelected()) return
    const ids = mallCartStore.selectedItems.map(({ spu }) => spu.id).join(',')
    const goods = await askServer(async () => {
      if (!(await mallCartStore.settle())) return null
      // If the ways of delivery can't be loaded, the order page finds a conflict.
      return productService.fetchSpusByIds(ids).catch(() => [])
    })
    // The cart may have changed meanwhile.
    if (!goods || this.isNothingSelected()) return
    if (hasDeliveryTypeConflict(goods.map(({ deliveryTypes }) => deliveryTypes))) {
      showSnackText(this.#closed, '选中商品支持的配送方式冲突，不允许提交')
      return
    }
    const items = mallCartStore.selectedItems.map(({ id, skuId, count, spu, sku }) => ({
      skuId,
      spuId: spu.id,
      count,
      cartId: id,
      categoryId: spu.categoryId,
      picUrl: spu.picUrl,
      spuName: spu.name,
      price: sku.price,
      skuText: formatSkuProperties(sku.properties),
    }))
    void pushNamedRoute('/mallOrderConfirmPage', { items })
  }

  private isNothingSelected(): boolean {
    const isNothing = mallCartStore.selectedItems.length === 0
    if (isNothing) showSnackText(this.#closed, '请先选择商品')
    return isNothing
  }
}
