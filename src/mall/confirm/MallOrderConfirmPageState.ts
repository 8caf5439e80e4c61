/*
 * Carries the confirm page from its first price to the placed order. OrderPricing keeps the
 * choices and their price; this class adds the remark, opens the pages where an address or store
 * is picked, and places the order. Submitting has a fixed order: the price must be current, the
 * request complete, then it is sent, the cart is brought in line, and the user goes on to the next
 * page or gets a new price.
 */
import { makeAutoObservable } from 'mobx'
import { mallCartStore } from '#/mall/cart/MallCartStore.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { Replace } from '#/navigator/useEntry.ts'
import { refusalText } from '#/net/RequestFailure.ts'
import { deliveryTypes } from '#/services/mall/deliveryTypes.ts'
import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showSnackText, showToast } from '#/ui/showToast.tsx'
import { chooseAddress } from '../address/chooseAddress.ts'
import { missingForOrder } from './missingForOrder.ts'
import { OrderPricing } from './OrderPricing.ts'
import { placeOrder } from './placeOrder.ts'

export class MallOrderConfirmPageState {
  remark = ''
  readonly pricing: OrderPricing
  readonly args: ArgumentsOf<'/mallOrderConfirmPage'>
  readonly #closed: AbortSignal
  readonly #replace: Replace

  constructor(args: ArgumentsOf<'/mallOrderConfirmPage'>, closed: AbortSignal, replace: Replace) {
    this.args = args
    this.#replace = replace
    this.#closed = closed
    this.pricing = new OrderPricing(args, (text) => this.showMessage(text))
    // Comes last because MobX covers only the properties that exist by then. It does not see the #
    // fields.
    makeAutoObservable(this, { args: false })
  }

  start() {
    this.pricing.settlement.start()
  }

  async chooseAddressOrStore() {
    if (this.pricing.choices.deliveryType === deliveryTypes.pickUp) {
      const pickUpStore = await pushNamedRoute('/mallPickUpStoreListPage', { selectMode: true })
      // Leaving the store list without a choice keeps the present store.
      if (pickUpStore) await this.pricing.choose({ pickUpStore: pickUpStore as PickUpStore })
    } else {
      await this.pricing.sendTo(chooseAddress(this.pricing.address))
    }
  }

  async togglePointsDeduction() {
    const { pricing } = this
    // Tries the opposite of the present setting; a false result is reported to the user.
    if (!(await pricing.tryOut({ usePoints: !pricing.choices.usePoints })))
      this.showMessage('积分抵扣设置失败，请重试')
  }

  /** Places the order at the price that the page shows. */
  async submitOrder() {
    // Read once, before the first await, so the request that was checked is the one sent, even if
    // the choices change meanwhile.
    const { request, isCurrent, lines } = this.pricing
    if (!isCurrent) return
    const gap = missingForOrder(request)
    if (gap) return this.showMessage(gap)
    const isSent = request.deliveryType === deliveryTypes.express
    // An order that is picked up must not carry the address left over from express delivery.
    const order = { ...request, addressId: isSent ? request.addressId : undefined, remark: this.remark }
    const placing = await askServer(() => placeOrder(order))
    if (!placing) return
    // Lines that did not come from the cart have no cartId or 0 and drop out: 7, none, 0 and 9
    // give [7, 9].
    const cartIds = lines.flatMap(({ cartId = 0 }) => (cartId > 0 ? cartId : []))
    if (cartIds.length > 0) {
      if (placing.result === 'placed') mallCartStore.takeOut(cartIds)
      // Nobody knows here whether the order exists, so the cart is loaded anew instead of being
      // changed by guess.
      if (placing.result === 'unclear') void mallCartStore.loadCart()
    }
    if (placing.result === 'placed') return this.showNextStep(placing)
    // Prices and stock may have changed, and coupons may be gone.
    void this.pricing.choose({})
    if (placing.result === 'refused') showToast(refusalText('创建订单失败', placing.failure))
    else await this.adviseOrderList()
  }

  /**
   * Payment comes first: a payOrderId above 0 leads to the cashier. Otherwise there is nothing to
   * pay, and id 12 leads to the detail page of 12, while id 0 leads to the list.
   */
  private showNextStep({ id, payOrderId }: { id: number; payOrderId: number }) {
    if (payOrderId > 0) {
      const isCombination = (this.args.combinationActivityId ?? 0) > 0
      return this.#replace('/mallCashierPage', { payOrderId, isCombination })
    }
    showToast('订单创建成功')
    if (id > 0) this.#replace('/mallOrderDetailPage', { id })
    else this.#replace('/mallOrderListPage')
  }

  private async adviseOrderList() {
    const message = '没有收到服务器的回复，订单可能已经创建。请先查看订单列表，以免重复下单。'
    const answers = { title: '网络异常', confirmText: '查看订单', cancelText: '留在本页', dismissible: false }
    // The dialog cannot be dismissed, so the user has to pick one of its two answers. The list is
    // pushed on top, which keeps this page and its entries.
    if (await showTipConfirmDialog(message, answers)) void pushNamedRoute('/mallOrderListPage')
  }

  private showMessage(text: string) {
    showSnackText(this.#closed, text)
  }
}
