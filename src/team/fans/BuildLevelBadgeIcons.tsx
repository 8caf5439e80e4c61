import { assetUrl } from '#/ui/picture/assets.ts'

/** The small card behind the name of a member of level 5. */
export function BuildLevelBadgeIcons() {
  return (
    <span role="img" aria-label="5级会员" className="relative grid shrink-0 place-items-center">
      <img src={assetUrl('assets/images/lv/badge.svg')} alt="" className="h-3" />
      <img src={assetUrl('assets/images/lv/mark.svg')} alt="" className="absolute size-2" />
    </span>
  )
}
