/*
 * Draws a faint full circle with a quarter arc over it and spins both; it is hidden from screen
 * readers, so the caller has to announce the loading.
 */
import type { Colour } from './style/colours.ts'

/** A turning ring. */
export function Spinner({
  size = 24,
  colour = 'var(--on-page, var(--main))',
}: {
  size?: number
  /**
   * Tints both strokes through currentColor.
   */
  colour?: Colour
}) {
  return (
    <svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      aria-hidden="true"
      className="shrink-0 animate-spin"
      style={{ color: colour }}
    >
      <circle cx="12" cy="12" r="10" fill="none" stroke="currentColor" strokeOpacity="0.15" strokeWidth="2" />
      <path
        d="M12 2a10 10 0 0 1 10 10"
        fill="none"
        stroke="currentColor"
        strokeLinecap="round"
        strokeWidth="2"
      />
    </svg>
  )
}
