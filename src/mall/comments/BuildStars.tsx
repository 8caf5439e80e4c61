/*
 * Draws five star icons in one row, announced to screen readers as a single image. RatingRow
 * shares the colours.
 */
import { Icon } from '#/ui/icons/Icon.tsx'

export const starColour = (isLit: boolean) => (isLit ? '#ffc107' : 'var(--line)')

/** So many of five stars. */
export function BuildStars({ count, size = 12 }: { count: number; size?: number }) {
  // A star is lit when its number is not above count: 3.5 lights three.
  return (
    <span role="img" aria-label={`${count}星`} className="flex shrink-0">
      {[1, 2, 3, 4, 5].map((star) => (
        <Icon key={star} name="starFilled" size={size} colour={starColour(star <= count)} />
      ))}
    </span>
  )
}
