/*
 * Loads the balance and the offers, and buys an offer in a fixed order: login, confirmation, check
 * of the balance, request.
 */
import { spendOnce } from '#/account/funds/spendOnce.ts'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type TaskRedPacketConfig, userTaskApi } from '#/services/activities/UserTaskApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { OwnPoints } from '../points/OwnPoints.ts'
import { confirmRedPacketExchange } from './confirmRedPacketExchange.tsx'

/** The red packets that points can buy. */
export class UserTaskHbListPageState {
  readonly points: OwnPoints
  readonly offers = new LoadedValue(userTaskApi.fetchUserTaskHbConfigPage)

  constructor(closed: AbortSignal) {
    this.points = new OwnPoints(closed)
  }

  start() {
    void this.reload()
  }

  reload() {
    void this.points.refresh()
    // Only the offers are awaited, so a slow balance doesn't hold up the reload.
    return this.offers.refresh()
  }

  exchange(offer: TaskRedPacketConfig) {
    return ensureLoggedIn(async () => {
      if (await confirmRedPacketExchange(offer)) await this.buy(offer)
    })
  }

  private async buy({ id, point }: TaskRedPacketConfig) {
    const exchange = async () => {
      // Checked inside the guarded action, after the confirmation. A balance that hasn't loaded
      // counts as 0, so nothing is sent.
      if ((this.points.value ?? 0) < point) return false
      await userTaskApi.exchangeTaskRedPacket(id)
    }
    const isBought = await askServer(() => spendOnce('points', exchange), { beforeReason: '兑换失败' })
    // False stands for too few points; other falsy results show no message here.
    if (isBought === false) return showToast(`${appGlobals.pointsAlias}不足`)
    if (isBought) showToast('兑换成功')
  }
}
