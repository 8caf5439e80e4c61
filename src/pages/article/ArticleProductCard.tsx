import { platformDisplayName } from '#/bridge/outsideApps.ts'
import { isPlatform } from '#/services/platforms/platform.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { pushGoodsDetailPage } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/** Goods in an article, with the shop that sells them. Those of a shop that we don't know can't be opened. */
export function ArticleProductCard({ goods }: { goods: RebateGoodsItem }) {
  const { img, title, endPrice, platform = '' } = goods
  const shop = platform === 'mall' ? '自营' : isPlatform(platform) && platformDisplayName(platform)
  return (
    <button
      type="button"
      disabled={!shop}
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
