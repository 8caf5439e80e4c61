/*
 * Shows the picture, title, subsidy, rebate and price of parsed goods in one card. The platform
 * key is worked out once from the platform type and serves both the title and the price alert.
 */
import { GoodsTitle } from '#/rebate/cards/parts/GoodsTitle.tsx'
import type { ParsedContent } from '#/services/platforms/SearchApi.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { platKeyForPlatType } from '#/ui/page/goodsDetailRoute.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { ClipboardPriceAlert } from './ClipboardPriceAlert.tsx'

/** The goods that a copied text stands for. */
export function ClipboardGoodsCard({ data }: { data: ParsedContent }) {
  // The defaults stand in for undefined only. Without a goodsId the card still shows, but offers
  // no price alert, as an alert has to name its goods. The two prices have no default and go to
  // the price text as they are.
  const { goodsId, title = '', img = '', platType, shopType, coupon = 0, endPrice, startPrice } = data
  const platform = platKeyForPlatType(platType)
  return (
    <div className="my-4 flex gap-2 rounded-2xl bg-fill p-2">
      <NetworkImageView address={img} width={100} height={100} className="rounded-lg" />
      <div className="flex min-w-0 flex-1 flex-col items-start gap-1">
        <GoodsTitle item={{ platform, shopType }} text={title} />
        {coupon > 0 && <Subsidy yuan={coupon} />}
        <div className="flex w-full flex-wrap items-center justify-between gap-1">
          <BuildRebateBadge rebate={data.feePlatform} />
          {goodsId && <ClipboardPriceAlert goods={{ goodsId, platform, title, img, endPrice }} />}
        </div>
        <BuildPriceText
          price={endPrice}
          listPrice={startPrice}
          currencySign="到手约 ￥"
          className="mt-auto w-full"
        />
      </div>
    </div>
  )
}

/**
 * Drawn only for a coupon above 0; an amount of 5 reads "5.00元".
 */
function Subsidy({ yuan }: { yuan: number }) {
  return (
    <span className="flex rounded-sm border-[0.5px] border-main text-main text-xs">
      <span className="border-main border-r-[0.5px] px-1">补贴</span>
      <span className="px-1">{yuan.toFixed(2)}元</span>
    </span>
  )
}
