/*
 * Draws one product of an article as a button with picture, title, price and shop, which opens the
 * product's detail page. The platform decides both the shop's name and whether the button can be
 * tapped.
 */
import { platformDisplayName } from '#/bridge/outsideApps.ts'
import { isPlatform } from '#/services/platforms/platform.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { pushGoodsDetailPage } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/** Goods in an article, with the shop that sells them. What has no page, also for want of an id, can't be opened. */
export function ArticleProductCard({ goods }: { goods: RebateGoodsItem }) {
  const { id, img, title, endPrice, platform = '' } = goods
  const isMall = platform === 'mall'
  // Gives false for a platform that isPlatform does not know; the label below then falls back to
  // the raw platform text.
  const shop = isMall ? '自营' : isPlatform(platform) && platformDisplayName(platform)
  // Mall goods need a positive numeric id: '12' passes, while '0' and a missing id, which becomes
  // NaN, disable the button. For other goods a known shop name is enough.
  const hasPage = isMall ? Number(id) > 0 : shop
  return (
    <button
      type="button"
      disabled={!hasPage}
      className="my-1.5 flex w-full items-center gap-2.5 rounded-lg border border-line p-2.5 text-left enabled:active:bg-fill"
      onClick={() => pushGoodsDetailPage(goods)}
    >
      <NetworkImageView address={img} width={60} height={60} className="rounded-md" />
      <span className="min-w-0 flex-1">
        <BuildTitleText text={title} maxLines={2} />
        <span className="mt-1 flex items-baseline gap-2">
          <BuildPriceText price={endPrice} />
          <span className="text-[11px] text-muted">{shop || platform}</span>
        </span>
      </span>
    </button>
  )
}
