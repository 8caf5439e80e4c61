/*
 * Holds the operator's goods and the user's points for one page, and loads both at the start and
 * on every refresh.
 */
import { OwnPoints } from '#/activities/points/OwnPoints.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type PointsGoods, pointsMallApi } from '#/services/mall/PointsMallApi.ts'

export class PointsMallPageState {
  readonly points: OwnPoints
  readonly goods = new PagedListController<PointsGoods>(pointsMallApi.loadPointsMallPage, {
    keyOf: ({ id }) => id,
  })

  constructor(closed: AbortSignal) {
    this.points = new OwnPoints(closed)
  }

  start() {
    void this.refresh()
  }

  /** The goods, and how many points the user has for them. */
  refresh(): Promise<boolean> {
    // Runs beside the goods without being awaited, so the result does not show whether the points
    // arrived.
    void this.points.refresh()
    return this.goods.refreshFromTop()
  }
}
