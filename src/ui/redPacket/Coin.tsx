/**
 * Draws the round button of the red packet and passes its taps on; it holds no state, so the
 * parent decides what a tap means. Spinning swaps the character for a square and marks the drawing
 * for the style sheet, but leaves the button usable, since a second tap opens the packet. Once
 * gone, it is disabled and fades out.
 */
interface CoinProps {
  isSpinning: boolean
  isGone: boolean
  onTap: () => void
}

/** Opens the red packet. Once it spins, its character gives way to a hole. */
export function Coin({ isSpinning, isGone, onTap }: CoinProps) {
  return (
    <button
      type="button"
      aria-label="拆红包"
      disabled={isGone}
      className="-translate-1/2 pointer-events-auto absolute top-[79.2%] left-1/2 w-[26.7%] rounded-full transition-opacity duration-150 disabled:pointer-events-none disabled:opacity-0"
      onClick={onTap}
    >
      <svg viewBox="-40 -40 80 80" aria-hidden="true" className="overflow-visible" data-spinning={isSpinning}>
        <circle r="40" fill="#e5cda8" className="coin-face [--side:4px]" />
        <path d="M-4-40h8v80h-8z" fill="#e5cda8" className="coin-rim" />
        <g className="coin-face [--side:-4px]">
          <circle r="40" fill="#fce5bf" />
          {isSpinning ? (
            <path d="M-10-10h20v20h-20z" fill="#ff5252" />
          ) : (
            <text y="12" textAnchor="middle" fontSize="34" fill="#a8431f">
              開
            </text>
          )}
        </g>
      </svg>
    </button>
  )
}
