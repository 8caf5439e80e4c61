import { OwnPoints } from '#/activities/points/OwnPoints.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'
import { onWealthChange } from '#/store/notifiers.ts'

export class MallPointProductListPageState {
  readonly goods = new PagedListController(promotionService.fetchPointActivityPage, { keyOf: ({ id }) => id })
  readonly points: OwnPoints

  constructor(closed: AbortSignal) {
    this.points = new OwnPoints(closed)
    onWealthChange(closed, () => void this.points.refresh())
  }

  start() {
    void this.refresh()
  }

  refresh(): Promise<boolean> {
    void this.points.refresh()
    return this.goods.refresh()
  }
}
