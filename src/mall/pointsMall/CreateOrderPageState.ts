import { makeAutoObservable } from 'mobx'
import { spendOnce } from '#/account/funds/spendOnce.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type MallAddress, mallAddressService } from '#/services/mall/MallAddressService.ts'
import { pointsMallApi } from '#/services/mall/PointsMallApi.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { chooseAddress } from '../address/chooseAddress.ts'

/** `hint` stands in place of a missing address; `message` shows when the user orders without one. */
const noAddress = { hint: '手动添加填写地址', message: '请手动添加地址' }
const unknownAddress = { hint: '收货地址加载失败，点击选择', message: '请选择收货地址' }

export class CreateOrderPageState {
  readonly defaultAddress = new LoadedValue(
    async () => (await mallAddressService.fetchDefaultAddress()) ?? null,
  )
  readonly #choice: LoadedValue<MallAddress | undefined> = new LoadedValue(() =>
    chooseAddress(this.#choice.value),
  )
  /** Where the last order was to go, as the address read then. */
  #tried = ''
  readonly #goods: ArgumentsOf<'/createOrder'>
  readonly #close: (isOrdered: boolean) => void

  constructor(goods: ArgumentsOf<'/createOrder'>, close: (isOrdered: boolean) => void) {
    this.#goods = goods
    this.#close = close
    makeAutoObservable(this)
  }

  start() {
    void this.defaultAddress.refresh()
  }

  get address(): MallAddress | undefined {
    return this.#choice.value ?? this.defaultAddress.value ?? undefined
  }

  get missingAddress() {
    return this.defaultAddress.status === 'failed' ? unknownAddress : noAddress
  }

  async choosePointsOrderAddress() {
    await this.#choice.refresh()
    // The user may have changed the default address on that page.
    void this.defaultAddress.refresh()
  }

  async submitPointsOrder() {
    const { address } = this
    if (!address) return showToast(this.missingAddress.message)
    const isOrdered = await askServer(() => this.placeOrder(address), { refusal: '下单失败' })
    if (!isOrdered) return
    showToast('下单成功')
    this.#close(true)
  }

  /**
   * If an earlier try to send it there has spent just these points, the order was placed and only the reply got lost.
   */
  private placeOrder(address: MallAddress) {
    const place = JSON.stringify(address)
    const order = () => {
      this.#tried = place
      return pointsMallApi.createPointsOrder(address.id, this.#goods.id)
    }
    const isPlaced = (spent: number) => this.#tried === place && spent > 0 && spent === this.#goods.price
    return spendOnce('points', order, isPlaced)
  }
}
