/*
 * Holds the state behind one goods page and joins three parts: the sale with its prices and
 * choices, the data tied to the user, and the newest comments. The constructor wires them to the
 * route's arguments and the page's abort signal. After that, start() makes the first refresh and
 * repeats it whenever mallOrderNotifier reports a change.
 */
import { makeAutoObservable } from 'mobx'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { activityTypes, type SpuActivity } from '#/services/mall/activities.ts'
import type { ProductComment } from '#/services/mall/ProductCommentService.ts'
import { mallOrderNotifier } from '#/store/notifiers.ts'
import { GoodsShare } from './buy/GoodsShare.ts'
import { GoodsForUser } from './GoodsForUser.ts'
import { isActivityMode } from './sale/GoodsActivity.ts'
import { GoodsSale } from './sale/GoodsSale.ts'
import { fetchNewestComments } from './sale/goodsRequests.ts'

/** All that stands on the page of goods of the mall. */
export class MallGoodsDetailPageState {
  readonly id: number
  /** The name and picture from the list that led here, shown until the goods have loaded. */
  readonly preview: { name?: string; picUrl?: string }
  readonly sale: GoodsSale
  readonly forUser: GoodsForUser
  readonly comments: LoadedValue<ProductComment[]>
  readonly #closed: AbortSignal
  readonly #sharing = new GoodsShare()

  constructor(closed: AbortSignal, args: ArgumentsOf<'/mallGoodsDetailPage'>) {
    const { id = 0, activityId = 0, type, name, picUrl } = args
    // Both a positive id and a known type are needed: activityId 7 with type 'reward' gives no
    // mode, so the goods are sold at their usual price.
    const mode = activityId > 0 && isActivityMode(type) ? type : undefined
    this.id = id
    this.#closed = closed
    this.preview = { name, picUrl }
    this.sale = new GoodsSale(closed, { spuId: id, mode, activityId })
    this.forUser = new GoodsForUser(id, closed)
    this.comments = new LoadedValue(() => fetchNewestComments(id))
    makeAutoObservable(this, { preview: false })
  }

  start() {
    // An id missing from the arguments has become 0, for which there is nothing to request; isGone
    // is true at once.
    if (this.id < 1) return
    void this.refresh()
    mallOrderNotifier.onChange(this.#closed, () => void this.refresh())
    this.forUser.start()
  }

  refresh(): Promise<boolean> {
    this.forUser.refresh()
    void this.comments.refresh()
    // The promise follows the goods request alone; comments and user data may still be loading
    // when it settles.
    return this.sale.refresh()
  }

  get isGone() {
    // Only null counts, the reply that there are no such goods; undefined means that no reply has
    // come yet.
    return this.id < 1 || this.sale.goods.value === null
  }

  /** Activities that the page itself does not show. */
  get otherActivities(): SpuActivity[] {
    const { mode, activityId } = this.sale
    const shown = mode && activityTypes[mode]
    // Id and type are compared together: on the page of seckill 7, a combination with id 7 stays
    // in the list.
    return (this.forUser.activities.value ?? []).filter(({ id, type }) => id !== activityId || type !== shown)
  }

  share() {
    const { goods, currentPriceText } = this.sale
    if (goods.value) void this.#sharing.share(goods.value, currentPriceText)
  }
}
