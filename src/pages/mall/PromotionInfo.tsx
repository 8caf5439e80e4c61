/*
 * Lays out the text half of a promotion card from values that are already formatted. The
 * operator's settings go through shownFields, and a fact appears only if it is both switched on
 * and present in the goods.
 */
import { PercentBar } from '#/ui/PercentBar.tsx'
import { type MallCardProperty, shownFields } from './mallCards.ts'
import type { PromotedGoods } from './promotions.ts'

interface PromotionInfoProps {
  goods: PromotedGoods
  fields: MallCardProperty['fields']
  buyLabel: string
}

/** What a card says of goods in a promotion. */
export function PromotionInfo({ goods, fields, buyLabel }: PromotionInfoProps) {
  const { name, price, listPrice, sales, stock, soldPercent, groupSize } = goods
  const shows = shownFields(fields)
  // The usual price sits inside the price block, so hiding the price hides both. The bar tests for
  // undefined, not for a falsy value, so goods with 0 percent sold still get an empty bar. The
  // label at the end is a plain span without a handler: the tap belongs to whatever encloses this
  // text.
  return (
    <div className="flex w-full min-w-0 flex-1 flex-col gap-1 p-2.5 text-[11px] text-muted">
      {shows.name && <p className="line-clamp-2 text-sm text-text wrap-anywhere">{name}</p>}
      {shows.price && (
        <p className="flex flex-wrap items-baseline gap-x-1.5">
          <strong className="text-lg text-main leading-tight">{price}</strong>
          {shows.marketPrice && listPrice && <s className="text-xs">{listPrice}</s>}
        </p>
      )}
      {(shows.salesCount || shows.stock) && (
        <p className="flex justify-between gap-2">
          <span className={soldPercent === undefined ? '' : 'text-main'}>{shows.salesCount && sales}</span>
          {shows.stock && <span>库存{stock}</span>}
        </p>
      )}
      {soldPercent !== undefined && <PercentBar percent={soldPercent} className="h-2.5 text-main" />}
      {groupSize && (
        <span className="w-fit rounded-full bg-main/10 px-2 py-0.5 text-main">{groupSize}人团</span>
      )}
      <span className="mt-auto self-end rounded-full bg-main px-4 py-1.5 font-semibold text-on-main text-xs">
        {buyLabel}
      </span>
    </div>
  )
}
