/*
 * Holds the slots of the day, the chosen one and its goods, and keeps the clock by which slots
 * begin and end. The first load of goods fetches the slots, chooses one and then asks for its
 * activities. `phase` and `left` are derived from the slot and `minute`, so they change by
 * themselves as time passes.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { repeat } from '#/lib/timers.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { promotionService, type SeckillConfig } from '#/services/mall/PromotionService.ts'
import type { SeckillGoods } from '#/services/mall/promotionGoods.ts'
import { currentMinute, type SlotPhase, slotAt } from './slotTimes.ts'

/** The flash sales of the day, and the goods of one of them. */
export class MallSeckillListPageState {
  /**
   * Observed by reference: replace the array as a whole, since a change inside it would go
   * unnoticed.
   */
  slots: SeckillConfig[] = []
  selected = 0
  readonly goods: PagedListController<SeckillGoods>
  /**
   * Set each second, but MobX tells observers only when the number differs, so they render once a
   * minute at most because of it.
   */
  private minute = currentMinute()
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    this.goods = new PagedListController((page) => this.loadSeckillActivities(page), {
      keyOf: ({ id }) => id,
    })
    makeAutoObservable(this, { slots: observableRef })
  }

  start() {
    void this.goods.refresh()
    repeat(this.#closed, 1000, () => this.readClock())
  }

  get slot(): SeckillConfig | undefined {
    return this.slots[this.selected]
  }

  /** The goods of the chosen slot. */
  get phase(): SlotPhase {
    return this.slot ? this.phaseOf(this.slot) : 'over'
  }

  /** Minutes until the chosen slot begins or ends. */
  get left(): number {
    return this.slot ? slotAt(this.minute, this.slot).left : 0
  }

  phaseOf(slot: SeckillConfig): SlotPhase {
    return slotAt(this.minute, slot).phase
  }

  select(index: number) {
    // Without this, a tap on the chosen slot would load its goods again.
    if (index === this.selected) return
    this.selected = index
    void this.goods.restart()
  }

  private readClock() {
    this.minute = currentMinute()
  }

  /**
   * The slots have to come first, as the goods are asked for by slot id. While there are none,
   * each load tries again and the list gets an empty page.
   */
  private async loadSeckillActivities(page: number) {
    if (this.slots.length === 0) await this.loadSeckillSlots()
    return this.slot ? promotionService.fetchSeckillActivityPage(page, this.slot.id) : { items: [] }
  }

  private async loadSeckillSlots() {
    const slots = await promotionService.fetchSeckillConfigList()
    // Another load has brought them meanwhile, and the user may have chosen one.
    if (this.slots.length > 0) return
    this.slots = slots
    // The last running slot wins. At 10:00 both 08:00–10:00 and 10:00–12:00 run, and the later one
    // is chosen. If none runs, -1 becomes 0, the first slot.
    this.selected = Math.max(
      this.slots.findLastIndex((slot) => this.phaseOf(slot) === 'running'),
      0,
    )
  }
}
