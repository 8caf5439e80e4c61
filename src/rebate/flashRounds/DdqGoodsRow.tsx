/*
 * Draws one item of a flash round as a card with its picture, title, labels, prices and sales.
 * Whether the round is still to come changes only the look and the words of the badge; a tap goes
 * to buyDdqGoods in both cases, with the whole item and not just its goods.
 */
import { isNotBlank } from '#/lib/texts.ts'
import { RowCard } from '#/rebate/cards/parts/RowCard.tsx'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { TapArea } from '#/ui/TapArea.tsx'
import { buyDdqGoods } from './buyDdqGoods.ts'
import type { FlashGoods } from './DdqListPageState.ts'

/** Goods of a flash round. The whole card is the button. */
export function DdqGoodsRow({ item }: { item: FlashGoods }) {
  // The size suffix is added to the picture only if there is an address, so a missing one does not
  // become the text "undefined_310x310".
  const { img, labels, endPrice, startPrice, sales } = item.goods
  // The labels are joined without a separator into one tag: 'a' and 'b' give 'ab'. No labels, or
  // an empty list, give a falsy value and no tag.
  const selling = labels?.join('')
  return (
    <TapArea
      onTap={() => buyDdqGoods(item)}
      className="mx-2 mb-2 overflow-clip rounded-lg active:brightness-97"
    >
      <RowCard
        picture={isNotBlank(img) ? `${img}_310x310` : undefined}
        pictureSize={124}
        className="gap-2 p-2"
      >
        <BuildTitleText text={goodsDisplayTitle(item.goods)} maxLines={2} />
        {selling && (
          <span className="mt-1 max-w-full self-start truncate rounded-sm border border-main/40 px-1 text-[11px] text-main">
            {selling}
          </span>
        )}
        <BuildPriceText price={endPrice} listPrice={startPrice} className="mt-auto pt-1" />
        <div className="mt-1 flex items-center justify-between gap-1">
          <BuildSalesLabel value={sales} textOnly />
          <span
            className={`ml-auto shrink-0 rounded-md px-2.5 py-1 shadow-sm ${item.isToCome ? 'bg-fill text-muted' : 'bg-main font-bold text-on-main'}`}
          >
            {item.isToCome ? '即将开始' : '马上抢'}
          </span>
        </div>
      </RowCard>
    </TapArea>
  )
}
