/**
 * Draws a rounded bar filled to `share`, so 0.62 gives a width of 62%; `className` has to bring
 * the height.
 */
interface SoldBarProps {
  /** From 0 to 1. */
  share: number
  className: string
}

export function SoldBar({ share, className }: SoldBarProps) {
  return (
    <span className={`block overflow-hidden rounded-full bg-main/10 ${className}`}>
      <span className="block h-full rounded-full bg-main" style={{ width: `${share * 100}%` }} />
    </span>
  )
}
