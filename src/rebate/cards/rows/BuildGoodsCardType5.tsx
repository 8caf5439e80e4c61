/*
 * Draws an item as one row of columns: picture, title, an optional label, prices and a 马上抢 mark.
 * It builds its own row and does not use RowCard. Prices are cut to whole yuan before they reach
 * the price components.
 */
import { type Yuan, yuanToFen } from '#/lib/money.ts'
import { truncateDecimals } from '#/lib/numbers.ts'
import { shownText } from '#/lib/texts.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { ListPrice } from '#/ui/goods/ListPrice.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { pickGreen } from '../parts/pickGreen.ts'

/** Goods in one line, with prices in whole yuan. It is green where other cards have the colour of the theme. */
export function BuildGoodsCardType5({ item }: { item: RebateGoodsItem }) {
  // The label takes one share of the width and the title gives one up, from three to two, so the
  // other columns keep their places.
  const label = shownText(item.label)
  const price = wholeYuan(item.endPrice)
  // pickGreen sets --main for all that is inside, so text-main turns green here. The box around
  // the picture stays without an address, to keep its column.
  return (
    <div className={`flex w-full items-center bg-surface p-2 text-left ${pickGreen}`}>
      <div className="flex-1">
        {shownText(item.img) && <NetworkImageView address={item.img} className="aspect-square rounded-lg" />}
      </div>
      <p className={`mx-0.5 line-clamp-2 wrap-anywhere ${label ? 'flex-2' : 'flex-3'}`}>
        {goodsDisplayTitle(item)}
      </p>
      {label && <p className="mx-0.5 line-clamp-2 flex-1 text-balance text-main wrap-anywhere">{label}</p>}
      <div className="flex flex-1 flex-col items-center">
        <BuildPriceText price={price} currencySign="¥" signSize={16} short />
        <ListPrice price={price} listPrice={wholeYuan(item.startPrice)} sign="¥" />
      </div>
      <span className="flex-1 rounded-full bg-[#538f45] py-[5px] text-center font-semibold text-white text-xs">
        马上抢
      </span>
    </div>
  )
}

/** 19.9 → 19, but 0.9 stays 0.9 */
function wholeYuan(price: Yuan | string | undefined): string {
  // Counted in fen: 19.9 is 1990, at least 100, and is cut to 19; 0.9 is 90 and stays, since
  // cutting would make it 0.
  const fen = yuanToFen(price)
  // An unreadable price becomes empty text and not 0, which would look like free goods.
  if (fen === undefined) return ''
  return fen < 100 ? String(fen / 100) : truncateDecimals(0, fen / 100)
}
