import { makeAutoObservable } from 'mobx'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type OrderLevel, type OrderPlatform, rebateOrderApi } from '#/services/account/RebateOrderApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'

export type FirstOrders = Pick<ArgumentsOf<'/orderList'>, 'platform' | 'ofFriends'>

/** Which orders the order centre shows: whose, and of which platform. */
export class RebateOrderListPageState {
  readonly platforms = new LoadedValue(() => rebateOrderApi.fetchOrderTabsSecond(this.level))
  levelIndex: number
  /** The platforms of another level are loading. */
  isTurning = false
  sidePanelOpen = true
  private platformKey: string
  readonly #levels: OrderLevel[]

  constructor(levels: OrderLevel[], { platform = '', ofFriends = false }: FirstOrders, closed: AbortSignal) {
    this.#levels = levels
    this.levelIndex = ofFriends
      ? Math.max(
          levels.findIndex(({ level }) => level > 0),
          0,
        )
      : 0
    this.platformKey = platform
    makeAutoObservable(this)
    // An opened red packet may have been the last one of its platform.
    userRefreshNotifier.onChange(closed, () => this.platforms.refresh())
  }

  get level(): number {
    return this.#levels[this.levelIndex]?.level ?? 0
  }

  /** The chosen platform, else the first one. */
  get platform(): OrderPlatform | undefined {
    const platforms = this.platforms.value ?? []
    return platforms.find(({ platform }) => platform === this.platformKey) ?? platforms[0]
  }

  start() {
    void this.platforms.refresh()
  }

  async chooseLevel(index: number) {
    if (index === this.levelIndex) return
    this.levelIndex = index
    if (this.platforms.value) this.platformKey = ''
    this.isTurning = true
    await this.platforms.refresh()
    this.isTurning = false
  }

  choosePlatform({ platform }: OrderPlatform) {
    this.platformKey = platform
  }

  toggleSidePanel() {
    this.sidePanelOpen = !this.sidePanelOpen
  }
}
