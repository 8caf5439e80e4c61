/*
 * Draws one of the goods as a tile with picture, name, price in points and the number exchanged,
 * and opens its detail page on a tap.
 */
import { formatTenThousands } from '#/lib/numbers.ts'
import type { PointsGoods } from '#/services/mall/PointsMallApi.ts'
import { ContainerTransformLink } from '#/ui/ContainerTransformLink.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

export function PointsGoodsTile({ goods }: { goods: PointsGoods }) {
  const { image, storeName, price, sales } = goods
  // The whole goods object travels as the route's arguments, though the detail page reads just the
  // id from it and loads the rest anew. The bottom padding lies outside the link, so the gap
  // between two rows does not react to taps.
  return (
    <div className="pb-3">
      <ContainerTransformLink
        to={() => ({ name: '/pointsMallDetail', args: goods })}
        className="overflow-hidden rounded-lg bg-surface p-2"
      >
        <NetworkImageView address={image} className="block aspect-square rounded-md" />
        {storeName && (
          <h2 className="wrap-anywhere mt-2 line-clamp-2 font-semibold text-danger">{storeName}</h2>
        )}
        <p className="mt-2 flex flex-wrap items-baseline justify-between gap-x-2 text-xs">
          <span>
            积分<span className="ml-0.5 font-semibold text-xl">{price}</span>
          </span>
          {sales && <span className="text-muted">已兑{formatTenThousands(sales)}</span>}
        </p>
      </ContainerTransformLink>
    </div>
  )
}
