/*
 * Sets short texts side by side as chips that keep their width, so those past the edge are cut
 * off.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

interface BuildTagChipsProps {
  tags: RebateGoodsItem['item_tag']
  className: string
}

/** What a shop says of an offer, in one line. */
export function BuildTagChips({ tags, className }: BuildTagChipsProps) {
  // A missing and an empty list both draw nothing, so the caller's class leaves no margin behind.
  if (!tags?.length) return null
  return (
    <div className={`flex overflow-hidden ${className}`}>
      {tags.map((text, index) => (
        <span key={index} className="shrink-0 rounded-lg bg-fill px-1.5 py-px text-[11px] text-muted">
          {text}
        </span>
      ))}
    </div>
  )
}
