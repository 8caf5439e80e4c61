import { distanceText } from '#/ui/goods/goodsTexts.ts'
import { Icon } from '#/ui/icons/Icon.tsx'

interface BuildDistanceTextProps {
  /** In metres. */
  distance: number | string | undefined
  iconSize?: number
  className?: string
}

/** How far it is to the goods, with a pin; nothing when that is not known. */
export function BuildDistanceText({
  distance,
  iconSize = 14,
  className = 'text-xs',
}: BuildDistanceTextProps) {
  const text = distanceText(distance)
  if (!text) return null
  return (
    <span className={`shrink-0 text-muted ${className}`}>
      <Icon name="location" size={iconSize} className="mr-px inline align-[-0.2em]" />
      {text}
    </span>
  )
}
