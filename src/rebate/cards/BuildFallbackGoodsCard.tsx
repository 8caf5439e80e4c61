/*
 * Lays out one offer as a picture beside its title, sales, price and shop name. It has no tap
 * handler of its own.
 */
import { absoluteImageUrl, formatTenThousands } from '#/net/format.ts'
import type { RebateGoodsItem } from '#/services/RebateGoodsItem.ts'
import { assetUrl } from '#/ui/picture/assets.ts'

/** The usual card of outside goods: the picture on the left, what is to know on the right. */
export function BuildFallbackGoodsCard({ item }: { item: RebateGoodsItem }) {
  // Shop type 1 overrides the item's platform, and the result names the logo file, here tm.png.
  const platform = item.shopType === 1 ? 'tm' : item.platform
  const logo = assetUrl(`assets/images/mall/${platform}.png`)
  // The automatic margin above the price pushes it and the shop name to the foot of the card,
  // however many lines the title takes. The price is printed as it comes.
  return (
    <div className="flex gap-2 bg-surface px-0.5 py-2 text-left">
      <img
        src={absoluteImageUrl(item.img ?? '')}
        alt=""
        loading="lazy"
        className="size-[129px] shrink-0 rounded-lg bg-fill object-cover"
      />
      <div className="flex min-w-0 flex-1 flex-col pr-1">
        <p className="line-clamp-2 text-sm leading-[1.4]">
          {logo && <img src={logo} alt="" className="mr-1 inline size-3.5 rounded-sm align-[-2px]" />}
          {item.title}
        </p>
        <p className="mt-2 text-xs text-muted">已售{formatTenThousands(item.sales)}</p>
        <p className="mt-auto text-xs text-main">
          券后 ￥<span className="text-base font-semibold">{item.endPrice}</span>
        </p>
        <p className="mt-2 truncate text-xs text-muted">{item.shopName}</p>
      </div>
    </div>
  )
}
