import type { ProductCategory } from '#/services/mall/ProductCategoryService.ts'

/** The categories of the first level with their children, whether the server sends a tree or a flat list. */
export function categoryTree(sent: ProductCategory[]): ProductCategory[] {
  if (sent.some(({ children }) => children.length > 0)) return sent
  const top = sent.filter(({ parentId }) => parentId === 0)
  if (top.length === 0) return sent
  return top.map((category) => ({
    ...category,
    children: sent.filter(({ parentId }) => parentId === category.id),
  }))
}
