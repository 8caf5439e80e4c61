import { shownText } from '#/net/format.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

interface BuildTagChipsProps {
  tags: RebateGoodsItem['item_tag']
  className: string
}

/** What a shop says of an offer, in one line. */
export function BuildTagChips({ tags, className }: BuildTagChipsProps) {
  const texts = Array.isArray(tags) ? tags.map(textOfTag).filter(Boolean) : []
  if (texts.length === 0) return null
  return (
    <div className={`flex overflow-hidden ${className}`}>
      {texts.map((text, index) => (
        <span key={index} className="shrink-0 rounded-lg bg-fill px-1.5 py-px text-[11px] text-muted">
          {text}
        </span>
      ))}
    </div>
  )
}

type Tag = NonNullable<RebateGoodsItem['item_tag']>[number]

function textOfTag(tag: Tag | null): string {
  return typeof tag === 'object' ? shownText(tag?.text) || shownText(tag?.name) : shownText(tag)
}
