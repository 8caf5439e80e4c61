import { PagedListController } from '#/net/PagedListController.ts'
import { userService } from '#/services/account/UserService.ts'
import { type PointsGoods, pointsMallApi } from '#/services/mall/PointsMallApi.ts'

export class PointsMallPageState {
  readonly goods = new PagedListController<PointsGoods>(pointsMallApi.loadPointsMallPage, {
    keyOf: ({ id }) => id,
  })

  start() {
    void this.refresh()
  }

  /** The goods, and how many points the user has for them. */
  refresh(): Promise<boolean> {
    userService.loadCurrentUser().catch(() => {})
    return this.goods.refresh()
  }
}
