/*
 * Draws the block about the seller: logo, name, a button to the shop, and lines of facts. What
 * differs between platforms comes from the detailShops table, so a platform is changed there and
 * not in the markup.
 */
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import type { Platform } from '#/services/platforms/platform.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { detailShops } from './detailShops.ts'
import { shopLogoUrl } from './shopLogoUrl.ts'

interface BuildDetailShopBlockProps {
  platform: Platform
  goods: GoodsDetail
  /**
   * Reached just when the goods have a sellerId, as the button is left out otherwise.
   */
  onOpenShop: () => void
}

/** Who sells the goods. */
export function BuildDetailShopBlock({ platform, goods, onOpenShop }: BuildDetailShopBlockProps) {
  // A platform without a name function shows shopName as it came; one without facts, such as vip,
  // gets no lines below the name.
  const { name = ({ shopName }) => shopName, facts, hasWideLogo } = detailShops[platform]
  const shopName = name(goods)
  const logo = shopLogoUrl(goods.shopLogo)
  // Either of the two is enough for the block. On jd and idleFish the name function has a fallback
  // text, so there the block shows even without shop data.
  if (!shopName && !logo) return null
  return (
    <div className="flex items-center gap-2.5 bg-surface p-4">
      {logo && (
        <NetworkImageView
          address={logo}
          fit={hasWideLogo ? 'contain' : 'cover'}
          className={`rounded-lg data-[state=failed]:hidden ${hasWideLogo ? 'h-10 w-20' : 'size-14'}`}
        />
      )}
      <div className="min-w-0 flex-1 space-y-2">
        <div className="flex items-center gap-2">
          <p className="min-w-0 flex-1 truncate font-semibold">{shopName}</p>
          {goods.sellerId && (
            <button
              type="button"
              className="finger-sized shrink-0 text-main text-xs active:opacity-60"
              onClick={onOpenShop}
            >
              全部店铺优惠&gt;
            </button>
          )}
        </div>
        {facts?.(goods).map(
          (fact) =>
            fact && (
              <p key={fact} className="whitespace-pre-wrap text-muted text-xs">
                {fact}
              </p>
            ),
        )}
      </div>
    </div>
  )
}
