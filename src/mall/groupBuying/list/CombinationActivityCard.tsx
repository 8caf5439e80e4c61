/*
 * Draws one offer of the list as a single large button with picture, name, price and group size.
 * The activity comes in as a prop and nothing is kept here; a tap pushes the detail page. The name
 * and picture go along with the id, since the row already has them. The label at the bottom right
 * is a plain span, because the whole row is the button and HTML allows no button inside another.
 */
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { CombinationGoods } from '#/services/mall/promotionGoods.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { GroupSizeChip } from '../GroupSizeChip.tsx'

/** Goods that a group gets for less. A tap opens them. */
export function CombinationActivityCard({ activity }: { activity: CombinationGoods }) {
  // An originPrice of 0 counts as none: with combinationPrice 800 and originPrice 0, one amount
  // appears and nothing is struck through.
  const { id, name, picUrl, combinationPrice, originPrice, userSize } = activity
  return (
    <button
      type="button"
      className="mb-3 flex w-full gap-3 rounded-xl bg-surface p-3 text-left active:brightness-97"
      onClick={() => pushNamedRoute('/mallGrouponDetailPage', { activityId: id, name, picUrl })}
    >
      <NetworkImageView address={picUrl} width={100} height={100} className="shrink-0 rounded-lg" />
      <span className="flex min-w-0 flex-1 flex-col justify-between gap-1">
        <span className="line-clamp-2 wrap-anywhere">{name}</span>
        <span className="flex flex-wrap items-baseline gap-x-1.5">
          <strong className="text-main text-lg leading-6">{yuanText(combinationPrice)}</strong>
          {originPrice > 0 && <s className="text-muted text-xs">{yuanText(originPrice)}</s>}
        </span>
        <span className="flex items-center justify-between gap-2">
          <GroupSizeChip userSize={userSize} />
          <span className="shrink-0 rounded-full bg-linear-to-r from-main to-main/70 px-3.5 font-medium text-on-main text-xs leading-7">
            去拼团
          </span>
        </span>
      </span>
    </button>
  )
}
