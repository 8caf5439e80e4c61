/*
 * Fills the place of an empty goods list with an icon and the advice to try another keyword.
 */
import { Icon } from '#/ui/icons/Icon.tsx'

export function NoGoodsFound() {
  return (
    <div className="flex h-[40vh] flex-col items-center justify-center text-muted">
      <Icon name="searchOff" size={64} />
      <p className="mt-4 text-base">暂无相关商品</p>
      <p className="mt-2 text-xs">换个关键词试试吧</p>
    </div>
  )
}
