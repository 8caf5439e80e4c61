/*
 * Draws one offer as a tile with its picture, name and cost, and opens the detail page of its
 * goods on a tap.
 */
import { yuanText } from '#/lib/money.ts'
import type { PointGoods } from '#/services/mall/promotionGoods.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

export function PointGoodsCard({ goods }: { goods: PointGoods }) {
  // Two ids are in play: the offer's own id goes on as activityId, while the detail page is opened
  // by the spuId. Swapping them would ask for other goods.
  const { id: activityId, spuId: id, spuName: name, picUrl, point, price, marketPrice } = goods
  // Amounts of 0 are left out: 500 points with a price of 0 read just 500积分, while a price above 0
  // adds a line with a plus for the money due besides the points.
  return (
    <ContainerTransformLink
      to={() => ({ name: '/mallGoodsDetailPage', args: { id, activityId, type: 'point', name, picUrl } })}
      className="relative mb-2.5 flex aspect-[0.72] flex-col overflow-hidden rounded-[10px] bg-surface text-xs"
    >
      <NetworkImageView address={picUrl} className="min-h-0 flex-1" />
      <div className="p-2">
        <p className="line-clamp-2 text-sm wrap-anywhere">{name}</p>
        <p className="mt-1 font-semibold text-main text-sm">{point}积分</p>
        {marketPrice > 0 && <s className="block text-muted">{yuanText(marketPrice)}</s>}
        {price > 0 && <p className="text-muted">+{yuanText(price)}</p>}
      </div>
      <span className="absolute right-0 bottom-0 rounded-tl-2xl bg-linear-to-r from-[#ff6b3f] to-[#ff3d3d] px-2.5 py-1.5 text-white">
        立即兑换
      </span>
    </ContainerTransformLink>
  )
}
