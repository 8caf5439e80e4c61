import { PagedListController } from '#/net/PagedListController.ts'
import {
  type GoodsRelation,
  goodsRelationApi,
  type RelationType,
} from '#/services/account/GoodsRelationApi.ts'
import { askServer } from '#/ui/askServer.ts'

/** The goods that the user has marked or looked at. */
export class GoodsRelationState {
  readonly goods: PagedListController<GoodsRelation>
  readonly #type: RelationType

  constructor(type: RelationType) {
    this.#type = type
    this.goods = new PagedListController((page) => goodsRelationApi.fetchProductRelationPage(page, type), {
      keyOf: ({ id }) => id,
    })
  }

  start() {
    void this.goods.refresh()
  }

  async deleteRelationEntry({ id, originalProductId, category }: GoodsRelation) {
    const isDeleted = await askServer(() =>
      goodsRelationApi.deleteProductRelation(originalProductId, category, this.#type),
    )
    if (isDeleted) this.goods.remove((entry) => entry.id === id)
    // Without a reply it may be gone all the same.
    else void this.goods.refresh()
  }
}
