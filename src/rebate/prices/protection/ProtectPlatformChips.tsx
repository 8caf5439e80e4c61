import { PlatformProtectCard, protectingPlatforms } from './PlatformProtectCard.tsx'

/** Buttons that open the claim pages of the platforms, for below a text about price protection. */
export function ProtectPlatformChips() {
  return (
    <div className="flex w-full gap-1">
      {protectingPlatforms.map((platform) => (
        <PlatformProtectCard key={platform.platform} {...platform} />
      ))}
    </div>
  )
}
