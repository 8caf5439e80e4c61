import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'

/** The small card behind the name of a member of level 5. */
export function BuildLevelBadgeIcons() {
  return (
    <span role="img" aria-label="5级会员" className="relative grid shrink-0 place-items-center">
      <AssetPicture name="lv/badge" width={18} height={12} />
      <span className="absolute">
        <AssetPicture name="lv/mark" width={8} />
      </span>
    </span>
  )
}
