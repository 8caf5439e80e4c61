import { makeAutoObservable } from 'mobx'
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import type { GiftMoneyGoods } from '#/services/activities/GiftMoneyGoods.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { zeroBuyOffer } from './giftMoney.ts'

export class ZeroBuyPageState {
  readonly goods = new PagedListController<GiftMoneyGoods>((page) => taobaoApi.fetchTljGoodsList(page))
  /** Whether the user may take further gift money. */
  readonly #canBuy = new LoadedValue(taobaoApi.fetchTljUse)

  constructor(closed: AbortSignal) {
    makeAutoObservable(this)
    // The user may have handed in the order of their goods.
    userRefreshNotifier.onChange(closed, () => this.reload())
  }

  start() {
    void this.refresh()
  }

  refresh(): Promise<boolean> {
    void this.#canBuy.refresh()
    return this.goods.refreshFromTop()
  }

  offerOf(goods: GiftMoneyGoods) {
    return zeroBuyOffer(goods, this.#canBuy.value ?? true)
  }

  private get idsWithGiftMoney() {
    return new Set(this.goods.items.filter(({ tljSend }) => tljSend).map(({ goodsId }) => goodsId))
  }

  /** Goods for which the user has gift money are listed a second time without it. */
  isRepeated({ goodsId, tljSend }: GiftMoneyGoods) {
    return !tljSend && this.idsWithGiftMoney.has(goodsId)
  }

  async openZeroBuyGoods(goods: GiftMoneyGoods) {
    if (goods.tljBind) {
      if (await this.leadTo('/orderList', '已绑定订单', '去查看>')) return
    } else if (goods.tljUse) {
      if (await this.leadTo('/orderRetrieval', '已下单，请提交订单', '去提交>')) return
    } else if (goods.tljExpired) showToast('补贴已过期')
    if (!(await this.isOpen(goods))) return
    await pushNamedRoute('/zeroDetailPage', goods)
    this.reload()
  }

  private reload() {
    void this.#canBuy.refresh()
    void this.goods.refresh()
  }

  private async leadTo(page: '/orderList' | '/orderRetrieval', message: string, confirmText: string) {
    const isWanted = await showTipConfirmDialog(message, { confirmText })
    if (isWanted) void pushRouteRequiringLogin(page)
    return isWanted
  }

  /** Whether the goods can be bought. Asks the server again where that depends on an answer that is missing. */
  private async isOpen(goods: GiftMoneyGoods): Promise<boolean> {
    const isOpenAnyway = zeroBuyOffer(goods, false).isOpen
    if (isOpenAnyway || !zeroBuyOffer(goods, true).isOpen) return isOpenAnyway
    this.#canBuy.value ??= await askServer(taobaoApi.fetchTljUse)
    return this.#canBuy.value ?? false
  }
}
