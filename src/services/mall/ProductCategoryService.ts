import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import { id, listOf, needed, number, record, type Schema, text } from '#/net/schema.ts'
import { picture } from './picture.ts'

export interface ProductCategory {
  id: number
  /** 0 for a category of the first level. */
  parentId: number
  name: string
  picUrl: string
  /** May be missing: then `parentId` says which categories belong here. */
  children: ProductCategory[]
}

const category: Schema<ProductCategory> = record({
  id: needed(number),
  parentId: id,
  name: text,
  picUrl: picture,
  children: listOf(v.lazy(() => category)),
})

/** Categories of the mall's goods. */
export const productCategoryService = {
  fetchProductCategoryList: () => apiGet('/product/category/list', { data: listOf(category) }),

  /** The ids are joined by ",". */
  fetchCategoriesByIds: (ids: string) =>
    apiGet('/product/category/list-by-ids', { query: { ids }, data: listOf(category) }),
}
