/*
 * Loads the categories as a tree and remembers which one is chosen.
 */
import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type ProductCategory, productCategoryService } from '#/services/mall/ProductCategoryService.ts'
import { categoryTree } from './categoryTree.ts'

export class MallCategoryPageState {
  readonly categories = new LoadedValue(async () =>
    categoryTree(await productCategoryService.fetchProductCategoryList()),
  )
  /**
   * An id rather than the object, so the choice survives a refresh that brings new objects.
   */
  private selectedId: number | undefined

  constructor(categoryId?: number) {
    this.selectedId = categoryId
    makeAutoObservable(this)
  }

  /** The chosen category of the first level; the first one until the user has chosen. */
  get selected(): ProductCategory | undefined {
    const { value = [] } = this.categories
    // An id not found in the first level falls back to the first category; an empty or unloaded
    // list gives undefined.
    return value.find(({ id }) => id === this.selectedId) ?? value[0]
  }

  select({ id }: ProductCategory) {
    this.selectedId = id
  }
}
