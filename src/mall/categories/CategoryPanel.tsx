/*
 * Shows one category with its picture, its name and a grid of its children, each of which opens
 * the goods list with its own id. It holds no state and takes everything from the given category.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { ProductCategory } from '#/services/mall/ProductCategoryService.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/** A category of the first level, and the way to the goods of those under it. */
export function CategoryPanel({ category }: { category: ProductCategory }) {
  // The callback of the grid below uses `name` and `picUrl` again for each child, hiding these
  // two.
  const { name, picUrl, children } = category
  // The category's own picture is left out when it has no address. Without children a notice
  // stands above the then empty grid.
  return (
    <div className="min-w-0 flex-1 overflow-y-auto overscroll-y-contain p-2.5 pb-[calc(var(--inset-bottom)+10px)]">
      {picUrl && <NetworkImageView address={picUrl} className="mb-3 block aspect-27/10 w-full rounded-lg" />}
      <h2 className="flex items-center justify-center gap-2.5 py-3 font-semibold text-[15px] before:h-px before:w-4 before:bg-faint after:h-px after:w-4 after:bg-faint">
        <span className="truncate">{name}</span>
      </h2>
      {children.length === 0 && <p className="py-10 text-center text-muted">暂无子分类</p>}
      <div className="grid grid-cols-3 gap-2.5">
        {children.map(({ id, name, picUrl }) => (
          <button
            key={id}
            type="button"
            className="min-w-0 active:opacity-60"
            onClick={() => pushNamedRoute('/mallGoodsListPage', { categoryId: id })}
          >
            <NetworkImageView address={picUrl} className="block aspect-square w-full rounded-lg" />
            <span className="mt-1.5 block truncate font-medium">{name}</span>
          </button>
        ))}
      </div>
    </div>
  )
}
