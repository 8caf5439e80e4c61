import type { ReactNode } from 'react'
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import { settings } from '#/settings.ts'
import { BuildPlatformIcon } from '#/ui/goods/BuildPlatformIcon.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { promotionPicture } from '#/ui/picture/promotionPicture.ts'
import type { DetailShop } from './detailShops.ts'

interface BuildDetailShopBlockProps {
  /** What the platform shows of its shops. */
  shop: DetailShop
  goods: GoodsDetail
  /** A button to more goods of the shop. */
  children?: ReactNode
}

/** Taobao puts two addresses one after the other for some logos, and only the first of them for none. */
function shopLogoUrl(logo = ''): string {
  const { gateway, cdn } = settings.taobaoImages
  if (!gateway || !cdn || !logo.includes(gateway) || !logo.includes(cdn)) return logo
  const address = logo.replaceAll(cdn, '')
  return address === gateway ? promotionPicture('shop-logo') : address
}

/** Who sells the goods; nothing when that is not known. */
export function BuildDetailShopBlock({ shop, goods, children }: BuildDetailShopBlockProps) {
  const { name = ({ shopName }) => shopName, tag, facts } = shop
  const shopName = name(goods)
  const logo = shopLogoUrl(goods.shopLogo)
  if (!shopName && !logo) return null
  return (
    <div className="flex items-center gap-2.5">
      {logo && (
        <NetworkImageView
          address={logo}
          fit={shop.hasWideLogo ? 'contain' : 'cover'}
          className={`rounded-lg data-[state=failed]:hidden ${shop.hasWideLogo ? 'h-10 w-20' : 'size-14'}`}
        />
      )}
      <div className="min-w-0 flex-1 space-y-2">
        <div className="flex items-center gap-2">
          {tag?.(goods) && (
            <span className="shrink-0 rounded bg-[#f44336] px-1 py-px text-[10px] text-white">
              {tag(goods)}
            </span>
          )}
          <p className="min-w-0 flex-1 truncate font-semibold">
            {shop.hasPlatformLogo && <BuildPlatformIcon platform={goods.platform} size={18} />}
            {shopName}
          </p>
          {children}
        </div>
        {facts?.(goods).map(
          (fact) =>
            fact && (
              <p key={fact} className="whitespace-pre-wrap break-keep text-tight text-muted">
                {fact}
              </p>
            ),
        )}
      </div>
    </div>
  )
}
