/*
 * Holds the goods and the user's points for one page, and loads both at the start and on every
 * refresh.
 */
import { OwnPoints } from '#/activities/points/OwnPoints.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'

export class MallPointProductListPageState {
  readonly goods = new PagedListController(promotionService.fetchPointActivityPage, { keyOf: ({ id }) => id })
  readonly points: OwnPoints

  constructor(closed: AbortSignal) {
    this.points = new OwnPoints(closed)
  }

  start() {
    void this.refresh()
  }

  refresh(): Promise<boolean> {
    // Not awaited: slow points do not hold up the list, and the returned result tells of the goods
    // alone.
    void this.points.refresh()
    return this.goods.refreshFromTop()
  }
}
