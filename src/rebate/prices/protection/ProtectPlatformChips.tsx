import { PlatformProtectCard, protectingPlatforms } from './PlatformProtectCard.tsx'

/** The ways to claim a difference, to stand under a text that speaks of price protection. */
export function ProtectPlatformChips() {
  return (
    <div className="flex w-full gap-1">
      {protectingPlatforms.map((platform) => (
        <PlatformProtectCard key={platform.platform} {...platform} />
      ))}
    </div>
  )
}
