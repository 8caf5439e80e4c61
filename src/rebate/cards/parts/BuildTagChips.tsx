import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

interface BuildTagChipsProps {
  tags: RebateGoodsItem['item_tag']
  className: string
}

/** What a shop says of an offer, in one line: what does not fit goes to the next one, out of sight. */
export function BuildTagChips({ tags, className }: BuildTagChipsProps) {
  if (!tags?.length) return null
  return (
    <div className={`flex h-[calc(18px*var(--letter-scale,1))] flex-wrap overflow-clip ${className}`}>
      {tags.map((text, index) => (
        <span
          key={index}
          className="max-w-full truncate rounded-lg bg-fill px-1.5 text-[11px] text-muted leading-[18px]"
        >
          {text}
        </span>
      ))}
    </div>
  )
}
