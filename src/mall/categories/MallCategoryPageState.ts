import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type ProductCategory, productCategoryService } from '#/services/mall/ProductCategoryService.ts'
import { categoryTree } from './categoryTree.ts'

export class MallCategoryPageState {
  readonly categories = new LoadedValue(async () =>
    categoryTree(await productCategoryService.fetchProductCategoryList()),
  )
  private selectedId: number | undefined

  constructor(categoryId?: number) {
    this.selectedId = categoryId
    makeAutoObservable(this)
  }

  /** One of the first level; until the user has chosen, the first one. */
  get selected(): ProductCategory | undefined {
    const { value = [] } = this.categories
    return value.find(({ id }) => id === this.selectedId) ?? value[0]
  }

  select({ id }: ProductCategory) {
    this.selectedId = id
  }
}
