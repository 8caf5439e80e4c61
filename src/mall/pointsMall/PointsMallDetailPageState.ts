/*
 * Loads the detail of one of the goods and leads from there to its order. The exchange takes the
 * goods from the loaded detail, then passes login and the server's check, in this order, before
 * the order page opens.
 */
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { isGranted } from '#/net/RequestFailure.ts'
import { type PointsGoodsDetail, pointsMallApi } from '#/services/mall/PointsMallApi.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

export class PointsMallDetailPageState {
  /** null: there are no such goods. */
  readonly detail: LoadedValue<PointsGoodsDetail | null>

  constructor(id: string | number) {
    // A missing reply becomes null, which keeps "no such goods" apart from undefined, when nothing
    // has been loaded.
    this.detail = new LoadedValue(async () => (await pointsMallApi.fetchPointsGoodsDetail(id)) ?? null)
  }

  start() {
    void this.detail.refresh()
  }

  /** Leads to the order, if the user has points enough. */
  async exchangePointsGoods() {
    const goods = this.detail.value?.storeInfo
    if (!goods) return
    await ensureLoggedIn(async () => {
      const mayExchange = await askServer(() =>
        isGranted(pointsMallApi.confirmPointsExchange(String(goods.id))),
      )
      // Only a plain false means too few points. If no answer came (undefined), neither branch
      // runs, so the user is not told something that the server never said.
      if (mayExchange) void pushNamedRoute('/createOrder', goods)
      else if (mayExchange === false) showToast('积分不足，去购物获得积分吧')
    })
  }
}
