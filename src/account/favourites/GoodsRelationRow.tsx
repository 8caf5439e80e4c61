/*
 * Draws one entry as a date heading over a row that opens the goods on a tap and offers deletion
 * on a swipe. Heading and row share a section, which bounds the sticky heading: it leaves with its
 * own entry and makes room for the next date.
 */
import type { GoodsRelation } from '#/services/account/GoodsRelationApi.ts'
import { BuildPlatformIcon } from '#/ui/goods/BuildPlatformIcon.tsx'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { SwipeRow } from '#/ui/list/SwipeRow.tsx'
import { pushGoodsDetailPage } from '#/ui/page/goodsDetailRoute.ts'
import { assetUrl } from '#/ui/picture/assets.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

interface GoodsRelationRowProps {
  entry: GoodsRelation
  date: Date | undefined
  /**
   * Settles once the server's answer has been dealt with, but doesn't wait for the reload that
   * follows a failed deletion.
   */
  onDelete: () => Promise<void>
}

/** An entry of the list. Its date stays at the top while the goods scroll under it. */
export function GoodsRelationRow({ entry, date, onDelete }: GoodsRelationRowProps) {
  // `category` serves twice below, as the platform of the icon and as the file name of its
  // picture.
  const { title, img, category, startPrice, endPrice } = entry
  // Without a date the heading stays empty but keeps its height, so rows remain evenly spaced.
  return (
    <section>
      <h2 className="sticky top-0 z-10 flex h-8.5 items-center bg-page pl-4 text-muted">
        {date?.toLocaleDateString('zh-CN')}
      </h2>
      <SwipeRow actions={[{ label: '删除', onTap: onDelete }]}>
        <button
          type="button"
          className="flex w-full gap-2 bg-surface p-3 text-left active:brightness-97"
          onClick={() => pushGoodsDetailPage(entry)}
        >
          <NetworkImageView address={img} width={100} height={100} className="rounded-lg" />
          <span className="flex min-w-0 flex-1 flex-col justify-between py-0.5">
            <BuildTitleText text={title} maxLines={2}>
              {/* Goods of 闲鱼 have a logo only here. */}
              <BuildPlatformIcon platform={category} src={assetUrl(`assets/images/mall/${category}.png`)} />
            </BuildTitleText>
            <BuildPriceText price={endPrice} listPrice={startPrice} />
          </span>
        </button>
      </SwipeRow>
    </section>
  )
}
