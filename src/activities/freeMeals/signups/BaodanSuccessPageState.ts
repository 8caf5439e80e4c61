import { makeAutoObservable, observableRef } from 'mobx'
import { openFetchedLink } from '#/actions/links/openFetchedLink.ts'
import { onResume } from '#/bridge/onResume.ts'
import { hasRunOut } from '#/lib/countdown.ts'
import { serverNow } from '#/lib/serverClock.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { userReturnsTo } from '#/navigator/userReturnsTo.ts'
import { appLog } from '#/net/appLog.ts'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { baodanService, type FreeMealShopLinks, signupStatus } from '#/services/activities/BaodanService.ts'
import { showToast } from '#/ui/showToast.tsx'
import { signupState } from '../mealTexts.ts'
import { openFreeMealOrder } from '../openFreeMealShop.ts'
import { cancelBaodan } from './cancelBaodan.ts'

const halfAnHour = 30 * 60_000

export class BaodanSuccessPageState {
  readonly signup: ArgumentsOf<'/baodanSuccessPage'>
  /** Open the shop for the order. */
  shopLinks: FreeMealShopLinks | undefined
  isLoading = true
  /** The time to order is up, and the server has replied since. */
  isOver = false
  /** How far the sign-up is by now: the meal is ordered elsewhere. */
  readonly status: LoadedValue<number | undefined>

  readonly #closed: AbortSignal
  readonly #close: (isCancelled: true) => void
  readonly #openedAt = serverNow()

  constructor(
    signup: ArgumentsOf<'/baodanSuccessPage'>,
    closed: AbortSignal,
    close: (isCancelled: true) => void,
  ) {
    this.signup = signup
    this.#closed = closed
    this.status = new LoadedValue(keepTryingNewest(() => this.loadStatus(), closed))
    this.#close = close
    makeAutoObservable(this, { signup: false, shopLinks: observableRef }, { autoBind: true })
  }

  start() {
    this.loadBaodanActionUrl().catch((error) => appLog('meal', error))
    onResume(this.#closed, () => this.status.refresh())
  }

  /** The meal is still to be ordered. */
  get isOpen() {
    return (this.status.value ?? signupStatus.open) === signupStatus.open
  }

  /** Until then the meal has to be ordered. Only the server knows for certain: nothing is over before it answers. */
  get deadline(): Date | undefined {
    if (this.isLoading) return undefined
    return this.shopLinks?.expireTime ?? this.signup.expireTime ?? new Date(this.#openedAt + halfAnHour)
  }

  /** The phone's clock may have been set meanwhile: without a reply nothing is over. */
  async endTime() {
    const hasReplied = await this.status.refresh()
    this.isOver = hasReplied && this.deadline !== undefined && hasRunOut(this.deadline)
  }

  async openOrder() {
    if (!this.isOpen) return showToast(signupState(this.status.value)[0])
    if (!this.deadline) return showToast('链接加载中，请稍候')
    if (this.isOver) return showToast('下单倒计时已结束，名额视为放弃')
    const { top } = navigatorContext
    const { poiName } = this.signup
    if (this.shopLinks) await openFreeMealOrder(this.shopLinks, poiName)
    else
      await openFetchedLink(async () => {
        const shopLinks = await this.loadBaodanActionUrl()
        return () => openFreeMealOrder(shopLinks, poiName)
      })
    await userReturnsTo(top)
    await this.status.refresh()
  }

  async cancel() {
    if (await cancelBaodan(this.signup.userEventId)) this.#close(true)
    else void this.status.refresh()
  }

  private async loadStatus() {
    const signups = await baodanService.fetchBaodanRecords()
    return signups.find(({ userEventId }) => userEventId === this.signup.userEventId)?.status
  }

  private async loadBaodanActionUrl() {
    const { userEventId } = this.signup
    try {
      this.shopLinks = userEventId ? await baodanService.fetchBaodanActionUrl(userEventId) : {}
      return this.shopLinks
    } finally {
      this.isLoading = false
    }
  }
}
