import { makeAutoObservable } from 'mobx'
import type { Fen } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type RechargePackage, type Wallet, walletService } from '#/services/mall/WalletService.ts'
import { notifyPayment, onWealthChange } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** What the user wants to pay into the wallet: a package, or an amount of their own. */
export class MallRechargePageState {
  readonly wallet: LoadedValue<Wallet>
  readonly packages = new LoadedValue(walletService.fetchWalletRechargePackages)
  private chosenId: number | undefined = undefined
  typed = ''

  constructor(closed: AbortSignal) {
    // The balance has no retry button, so it retries by itself.
    this.wallet = new LoadedValue(keepTryingNewest(walletService.fetchWallet, closed))
    onWealthChange(closed, () => void this.wallet.refresh())
    makeAutoObservable(this)
  }

  start() {
    void this.refresh()
  }

  refresh(): Promise<boolean> {
    void this.wallet.refresh()
    return this.packages.refresh()
  }

  get chosen(): RechargePackage | undefined {
    return this.packages.value?.find(({ id }) => id === this.chosenId)
  }

  choose({ id }: RechargePackage) {
    this.chosenId = id
  }

  type(text: string) {
    this.typed = text
    if (this.typedPrice > 0) this.chosenId = undefined
  }

  async submitRecharge() {
    const { payPrice = this.typedPrice, id } = this.chosen ?? {}
    if (payPrice <= 0) return showToast('请选择或输入充值金额')
    const created = await askServer(() => walletService.createWalletRecharge(payPrice, id), {
      text: '充值中...',
      refusal: '充值失败',
    })
    // A recharge that needs no payment may have been done without a reply.
    if (!created) return void this.wallet.refresh()
    const { payOrderId } = created
    if (payOrderId > 0) return void pushNamedRoute('/mallCashierPage', { payOrderId, orderType: 'recharge' })
    showToast('充值成功')
    notifyPayment()
  }

  /** 0 unless the user has typed whole yuan. */
  private get typedPrice(): Fen {
    return /^\d+$/.test(this.typed) ? Number(this.typed) * 100 : 0
  }
}
