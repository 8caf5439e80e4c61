import { makeAutoObservable, observableRef } from 'mobx'
import { takeWayOut } from '#/actions/links/takeWayOut.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { appLog } from '#/net/appLog.ts'
import { hasRunOut } from '#/net/format.ts'
import { baodanService, type FreeMealWays } from '#/services/activities/BaodanService.ts'
import { showToast } from '#/ui/showToast.tsx'
import { openFreeMealShop } from '../openFreeMealShop.ts'
import { cancelBaodan } from './cancelBaodan.ts'

const halfAnHour = 30 * 60_000
const noWay = '暂无下单链接'

export class BaodanSuccessPageState {
  readonly signup: ArgumentsOf<'/baodanSuccessPage'>
  /** Lead to the order, as soon as they are known. */
  ways: FreeMealWays | undefined
  isLoading = true

  private readonly close: (isCancelled: true) => void
  private readonly openedAt = Date.now()

  constructor(signup: ArgumentsOf<'/baodanSuccessPage'>, close: (isCancelled: true) => void) {
    this.signup = signup
    this.close = close
    makeAutoObservable<this, 'close' | 'openedAt'>(
      this,
      { signup: false, ways: observableRef, close: false, openedAt: false },
      { autoBind: true },
    )
  }

  start() {
    this.loadBaodanActionUrl().catch((error) => appLog('meal', error))
  }

  /** Until then the meal has to be ordered. Only the server knows for certain: nothing is over before it answers. */
  get deadline(): Date | undefined {
    if (this.isLoading) return undefined
    return this.ways?.expireTime ?? this.signup.expireTime ?? new Date(this.openedAt + halfAnHour)
  }

  async openOrder() {
    if (!this.deadline) return showToast('链接加载中，请稍候')
    if (hasRunOut(this.deadline)) return showToast('下单倒计时已结束，名额视为放弃')
    if (this.ways) return openFreeMealShop(this.ways, noWay)
    await takeWayOut(async () => {
      const ways = await this.loadBaodanActionUrl()
      return () => openFreeMealShop(ways, noWay)
    })
  }

  async cancel() {
    if (await cancelBaodan(this.signup.userEventId)) this.close(true)
  }

  private async loadBaodanActionUrl() {
    const { userEventId } = this.signup
    try {
      this.ways = userEventId ? await baodanService.fetchBaodanActionUrl(userEventId) : {}
      return this.ways
    } finally {
      this.isLoading = false
    }
  }
}
