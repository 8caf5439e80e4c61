/*
 * Holds two independent loads: the paged activities and the summary of participants. The first
 * load and a later pull take the same path through refresh. Both fetch functions are handed over
 * detached from promotionService, so they must not rely on being called on it.
 */
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'

export class MallCombinationListPageState {
  readonly activities = new PagedListController(promotionService.fetchCombinationActivityPage, {
    keyOf: ({ id }) => id,
  })
  readonly participants

  constructor(closed: AbortSignal) {
    this.participants = new LoadedValue(
      keepTryingNewest(promotionService.fetchCombinationRecordSummary, closed),
    )
  }

  start() {
    void this.refresh()
  }

  /**
   * The promise is that of the list alone; the summary loads beside it and neither delays nor
   * decides the result.
   */
  refresh(): Promise<boolean> {
    void this.participants.refresh()
    return this.activities.refreshFromTop()
  }
}
