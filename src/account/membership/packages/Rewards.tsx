/*
 * Lays out reward items in a grid of three columns, where a tap on an item shows its remark as a
 * toast. Icon and picture are each drawn only if the item has them. `shines` changes how the
 * content line is drawn, not which items appear.
 */
import { Icon } from '#/ui/icons/Icon.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { WrapShimmer } from '#/ui/style/WrapShimmer.tsx'
import type { RewardItem } from './rewardItems.ts'

interface RewardsProps {
  items: RewardItem[]
  /** A light runs over what the items bring. */
  shines: boolean
}

/**
 * The title is the key of an item, so no two items in a list may share one.
 */
export function Rewards({ items, shines }: RewardsProps) {
  return (
    <ul className="mx-3 mt-4 grid min-h-[250px] grid-cols-3 content-evenly rounded-2xl bg-surface py-2">
      {items.map(({ title, content, remark, picture, colour, icon }) => (
        <li key={title}>
          <button
            type="button"
            className="flex size-full flex-col items-center gap-1 rounded-xl px-1 py-2.5 text-balance text-[13px] active:bg-fill"
            onClick={() => showToast(remark)}
          >
            {icon && <Icon name={icon} colour="var(--main)" />}
            {picture && <AssetPicture name={`assets/svg/${picture}.svg`} colour={colour} />}
            {title}
            <span className="text-[11px] text-muted">
              {shines ? <WrapShimmer baseColor="var(--muted)">{content}</WrapShimmer> : content}
            </span>
          </button>
        </li>
      ))}
    </ul>
  )
}
