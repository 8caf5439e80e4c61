import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'
import { loadPoints } from '../wallet/PointBalance.tsx'
import { onWealthChange } from '../wallet/wealthChanges.ts'

export class MallPointProductListPageState {
  readonly goods = new PagedListController(promotionService.fetchPointActivityPage, { keyOf: ({ id }) => id })
  readonly points: LoadedValue<boolean>

  constructor(closed: AbortSignal) {
    this.points = new LoadedValue(keepTryingNewest(loadPoints, closed))
    onWealthChange(closed, () => void this.points.refresh())
  }

  start() {
    void this.goods.refresh()
    void this.points.refresh()
  }
}
