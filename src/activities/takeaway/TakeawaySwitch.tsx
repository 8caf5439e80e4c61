/*
 * Offers the platforms of takeawayOrder as the segments of one pill. It keeps no state: a tap only
 * reports the platform, and the highlight moves once the parent passes it back as selected.
 */
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { type TakeawayPlatform, takeawayOrder, takeawayPlatforms } from './takeawayPlatforms.ts'

interface TakeawaySwitchProps {
  selected: TakeawayPlatform
  onSelect: (platform: TakeawayPlatform) => void
}

/**
 * aria-pressed both tells screen readers the choice and triggers the highlighted style, so
 * removing it would also lose the colours.
 */
export function TakeawaySwitch({ selected, onSelect }: TakeawaySwitchProps) {
  return (
    <div className="flex rounded-full bg-surface p-1">
      {takeawayOrder.map((platform) => (
        <button
          key={platform}
          type="button"
          aria-pressed={platform === selected}
          className="flex h-11 flex-1 items-center justify-center gap-1.5 rounded-full font-medium text-[15px] transition-colors aria-pressed:bg-main aria-pressed:text-on-main"
          onClick={() => onSelect(platform)}
        >
          <AssetPicture name={takeawayPlatforms[platform].icon} className="rounded-xl" />
          {takeawayPlatforms[platform].name}
        </button>
      ))}
    </div>
  )
}
