interface PercentBarProps {
  percent: number
  /** Its height and width; the colour of its text fills it. */
  className: string
}

/** A bar that is filled as far as something is sold, left or reached. */
export function PercentBar({ percent, className }: PercentBarProps) {
  return (
    <span className={`block overflow-hidden rounded-full bg-fill ${className}`}>
      <span className="block h-full rounded-full bg-current" style={{ width: `${percent}%` }} />
    </span>
  )
}
