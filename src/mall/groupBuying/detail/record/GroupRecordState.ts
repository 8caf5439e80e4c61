import { makeAutoObservable } from 'mobx'
import { hasRunOut } from '#/lib/countdown.ts'
import { pause } from '#/lib/timers.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull, RequestFailure } from '#/net/RequestFailure.ts'
import { type CombinationRecordDetail, groupStatus } from '#/services/mall/groups.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'
import { mallOrderNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showSnackText } from '#/ui/showToast.tsx'
import { GoodsSale } from '../../../goods/sale/GoodsSale.ts'
import { openSpecSheet } from '../../../goods/sheet/openSpecSheet.tsx'
import { shareGroupBuying } from '../shareGroupBuying.ts'
import type { GroupStage } from './groupStatusLine.ts'

/** For a server that leaves a group open which has run out. */
const longestWait = 30_000

/** One group: its people, and whether the user is one of them. */
export class GroupRecordState {
  /** null: there is no such group. */
  readonly record: LoadedValue<CombinationRecordDetail | null>
  private hasRunOut = false
  /** The goods, once the user wants to join. */
  #sale: GoodsSale | undefined
  readonly #closed: AbortSignal

  constructor(id: number, closed: AbortSignal) {
    this.#closed = closed
    this.record = new LoadedValue(() => findOrNull(promotionService.fetchCombinationRecordDetail(id)))
    makeAutoObservable(this)
  }

  start() {
    mallOrderNotifier.onChange(this.#closed, (isCertain) => void this.record.reloadAfter(isCertain))
    void this.record.refresh()
  }

  get head() {
    return this.record.value?.headRecord
  }

  get stage(): GroupStage {
    if (this.head?.status === groupStatus.complete) return 'complete'
    if (this.head?.status === groupStatus.failed) return 'failed'
    return this.hasRunOut ? 'over' : 'open'
  }

  /** The user's order in this group, 0 if the user is not in it. */
  get orderId(): number {
    return this.record.value?.orderId ?? 0
  }

  /**
   * Reloads until the server has closed the group, which takes a moment after the countdown has ended. It asks ever
   * more rarely, since the server may never do it.
   */
  async endTime() {
    this.hasRunOut = true
    if (this.head) this.#sale?.groups.end(this.head)
    let wait = 3000
    while (this.hasRunOut && this.head?.status === groupStatus.open && (await pause(this.#closed, wait))) {
      wait = Math.min(wait * 2, longestWait)
      await this.record.refresh()
      // A clock that was put forward is right again with the reply.
      this.hasRunOut = !this.head?.expireTime || hasRunOut(this.head.expireTime)
    }
    // The page beneath reloads too, also when this one has closed meanwhile.
    if (this.orderId > 0) mallOrderNotifier.notify(!this.#closed.aborted)
  }

  /** Opens the choice of the specification with which the user joins the group. */
  async join() {
    const { head } = this
    const closed = this.#closed
    if (!head) return
    const sale = new GoodsSale(closed, { mode: 'combination', activityId: head.activityId })
    const load = async () => {
      if (!(await sale.goods.refresh())) throw new RequestFailure()
    }
    if (!(await askServer(load, { insteadOfReason: '加载失败' }))) return
    // The group may have ended meanwhile, which the page shows.
    if (this.stage !== 'open') return
    if (!sale.goods.value) return showSnackText(closed, '商品不存在')
    if (sale.offers.length === 0) return showSnackText(closed, '加载失败')
    this.#sale = sale
    sale.groups.join(head)
    void openSpecSheet(sale)
  }

  share() {
    const { activityId = 0, spuName = '', picUrl = '' } = this.head ?? {}
    return shareGroupBuying({ activityId, title: spuName, description: spuName, picUrl })
  }
}
