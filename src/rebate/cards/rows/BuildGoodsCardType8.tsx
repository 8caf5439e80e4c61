/*
 * Draws one goods item as a row with a picture of 96 pixels: title, tags, price with the earnings
 * chip handed to it as a child, and a last line of sales, shop and distance. Shared helpers turn
 * the raw fields into words, and an empty text is what tells the card to leave a fact of that last
 * line out.
 */
import { shownText } from '#/lib/texts.ts'
import { BuildDistanceText } from '#/rebate/cards/parts/BuildDistanceText.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { distanceText, salesText } from '#/ui/goods/goodsTexts.ts'
import { BuildTagChips } from '../parts/BuildTagChips.tsx'
import { EarningsChip } from '../parts/EarningsChip.tsx'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'
import { RowCard } from '../parts/RowCard.tsx'

/** A large card that says what one earns. */
export function BuildGoodsCardType8({ item }: { item: RebateGoodsItem }) {
  // Dropping the empty texts before the join keeps a lone fact free of a stray dot. With neither
  // sales nor shop name the result is '', which also leaves out the separator before the distance.
  const facts = [salesText(item.sales), shownText(item.shopName)].filter(Boolean).join(' · ')
  return (
    <RowCard
      picture={item.img}
      pictureSize={96}
      pictureClass="self-center rounded-xl"
      className="items-center gap-3 rounded-2xl p-3"
    >
      <GoodsTitle item={item} text={shownText(item.title) || item.dtitle} />
      <BuildTagChips tags={item.item_tag} className="mt-1 gap-1" />
      <BuildPriceText
        price={item.endPrice}
        listPrice={item.startPrice}
        currencySign="券后 ¥"
        listPriceSign="¥"
        signSize={16}
        short
        className="mt-2"
      >
        <EarningsChip rebate={item.feePlatform} />
      </BuildPriceText>
      <p className="mt-1 flex text-muted text-xs">
        <span className="truncate">{facts}</span>
        {distanceText(item.distance) && (
          <>
            {facts && <span className="shrink-0 whitespace-pre"> · </span>}
            <BuildDistanceText distance={item.distance} iconSize={12} />
          </>
        )}
      </p>
    </RowCard>
  )
}
