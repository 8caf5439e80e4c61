/*
 * Shows an offer as a single row of picture, title, label, prices and a call to buy. Prices pass
 * through wholeYuan, and an empty result leaves that price out.
 */
import { shownText, truncateDecimals, yuanToFen } from '#/net/format.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/** Goods in one line, with prices in whole yuan. */
export function BuildGoodsCardType5({ item }: { item: RebateGoodsItem }) {
  const label = shownText(item.label)
  const price = wholeYuan(item.endPrice)
  const listPrice = wholeYuan(item.startPrice)
  // The title has two shares of the width and the other columns one each: 2 of 6 with a label, 2
  // of 5 without. The picture's column stays even when there is no picture.
  return (
    <div className="flex w-full items-center bg-surface p-2 text-left">
      <div className="flex-1">
        {shownText(item.img) && <NetworkImageView address={item.img} className="aspect-square rounded-lg" />}
      </div>
      <p className="mx-0.5 line-clamp-2 flex-2 wrap-anywhere">{goodsDisplayTitle(item)}</p>
      {label && (
        <p className="mx-0.5 line-clamp-2 flex-1 text-[#538f45] wrap-anywhere dark:text-[#8bc77d]">{label}</p>
      )}
      <p className="flex-1 text-center">
        {price && (
          <span className="block font-semibold text-[#538f45] text-base dark:text-[#8bc77d]">¥{price}</span>
        )}
        {listPrice && <s className="text-muted">¥{listPrice}</s>}
      </p>
      <span className="flex-1 rounded-full bg-[#538f45] py-[5px] text-center font-semibold text-white text-xs">
        马上抢
      </span>
    </div>
  )
}

/** 19.9 → 19 */
function wholeYuan(price: number | string | undefined): string {
  // By way of fen: 29.9 yuan are 2990 fen, divided by 100 again and cut, not rounded, to 29.
  const fen = yuanToFen(price)
  // Only an undefined amount gives the empty text; zero fen go on to be formatted.
  return fen === undefined ? '' : truncateDecimals(0, fen / 100)
}
