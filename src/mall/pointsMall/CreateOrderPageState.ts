import { makeAutoObservable } from 'mobx'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { userService } from '#/services/account/UserService.ts'
import { type MallAddress, mallAddressService } from '#/services/mall/MallAddressService.ts'
import { pointsMallApi } from '#/services/mall/PointsMallApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { chooseAddress } from '../address/chooseAddress.ts'

/** What stands in the place of the address, and what is told to who orders without one. */
const noAddress = { hint: '手动添加填写地址', told: '请手动添加地址' }
const unknownAddress = { hint: '收货地址加载失败，点击选择', told: '请选择收货地址' }

export class CreateOrderPageState {
  readonly defaultAddress = new LoadedValue(
    async () => (await mallAddressService.fetchDefaultAddress()) ?? null,
  )
  private chosenAddress: MallAddress | undefined = undefined
  /** What the user had before the last try, which may have come about without a reply. */
  private pointsBefore: number | undefined = undefined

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
    return this.chosenAddress ?? this.defaultAddress.value ?? undefined
  }

  get missingAddress() {
    return this.defaultAddress.status === 'failed' ? unknownAddress : noAddress
  }

  async choosePointsOrderAddress() {
    const { chosenAddress } = this
    const chosen = await chooseAddress(chosenAddress)
    if (this.chosenAddress === chosenAddress) this.chosenAddress = chosen
    // It may have changed there, too.
    void this.defaultAddress.refresh()
  }

  async submitPointsOrder() {
    const { address } = this
    if (!address) return showToast(this.missingAddress.told)
    const isOrdered = await askServer(() => this.placeOrder(address.id), { refusal: '下单失败' })
    if (isOrdered) {
      showToast('下单成功')
      this.#close(true)
    }
    // Without a reply the order may have come about all the same.
    await userService.loadCurrentUser().catch(() => {})
    userRefreshNotifier.notify()
  }

  /** When the points for it are gone already, the last try has brought the order. */
  private async placeOrder(addressId: number) {
    await userService.loadCurrentUser()
    const points = appGlobals.currentUser?.point ?? 0
    const spent = (this.pointsBefore ?? points) - points
    if (spent > 0 && spent >= this.#goods.price) return
    this.pointsBefore = points
    await pointsMallApi.createPointsOrder(addressId, this.#goods.id)
  }
}
