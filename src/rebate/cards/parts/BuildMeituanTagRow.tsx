/*
 * Gathers up to three labels of a restaurant, each with its own look, and draws those that have
 * text.
 */
import { shownText } from '#/lib/texts.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

/** Price and places in the rankings of a restaurant. */
export function BuildMeituanTagRow({ item }: { item: RebateGoodsItem }) {
  // The look doubles as the key below: it differs in each entry, while two labels could carry the
  // same text.
  const tags = [
    { text: shownText(item.priceLabel), look: 'text-main' },
    { text: shownText(item.rankLabel), look: 'bg-fill text-muted' },
    { text: shownText(item.dianPingRankLabel), look: 'border-[0.5px] border-main text-main' },
  ].filter(({ text }) => text)
  // Without this an empty row would still take up its top margin.
  if (tags.length === 0) return null
  return (
    <div className="mt-2 flex gap-1 text-[10px]">
      {tags.map(({ text, look }) => (
        <span key={look} className={`shrink-0 truncate rounded-sm px-1 py-px last:shrink ${look}`}>
          {text}
        </span>
      ))}
    </div>
  )
}
