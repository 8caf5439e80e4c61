import { makeAutoObservable, reaction } from 'mobx'
import type { Fen } from '#/lib/money.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import type { ProductComment } from '#/services/mall/ProductCommentService.ts'
import { mallOrderNotifier } from '#/store/notifiers.ts'
import { GoodsSale } from '../../../goods/sale/GoodsSale.ts'
import { fetchNewestComments } from '../../../goods/sale/goodsRequests.ts'
import { shareGroupBuying } from '../shareGroupBuying.ts'

/** Goods that are sold to groups. The page is opened with an activity, whose reply says which goods they are. */
export class GroupActivityState {
  /** The name and picture from the list that led here, shown until the goods have loaded. */
  readonly preview: { name?: string; picUrl?: string }
  readonly sale: GoodsSale
  readonly comments: LoadedValue<ProductComment[]>
  readonly #closed: AbortSignal

  constructor(args: ArgumentsOf<'/mallGrouponDetailPage'>, closed: AbortSignal) {
    const { activityId = 0, name, picUrl } = args
    this.#closed = closed
    this.preview = { name, picUrl }
    this.sale = new GoodsSale(closed, { mode: 'combination', activityId })
    this.comments = new LoadedValue(() => fetchNewestComments(this.sale.spuId))
    makeAutoObservable(this, { preview: false })
  }

  start() {
    const { sale, comments } = this
    const closed = this.#closed
    reaction(
      () => sale.goods.value,
      (goods) => goods && void comments.refresh(),
      { signal: closed },
    )
    mallOrderNotifier.onChange(closed, () => void sale.refresh())
    void sale.refresh()
  }

  /** The activity has ended, or its goods no longer exist. */
  get isOver(): boolean {
    return this.sale.status === 'over' || this.sale.goods.value === null
  }

  get lowestPrice(): Fen {
    const { activity, goods } = this.sale
    const prices = activity.value?.offers.map(({ price }) => price).filter((price) => price > 0) ?? []
    return prices.length > 0 ? Math.min(...prices) : (goods.value?.price ?? 0)
  }

  share() {
    const { activityId, goods } = this.sale
    const { name = '', introduction = '', picUrl = '' } = goods.value ?? {}
    const isKnown = Boolean(goods.value)
    return shareGroupBuying({
      activityId: isKnown ? activityId : 0,
      title: name,
      description: introduction,
      picUrl,
    })
  }
}
