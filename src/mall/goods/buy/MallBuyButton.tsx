interface MallBuyButtonProps {
  label: string
  /** A second choice, beside the one in full colour. */
  isSoft?: boolean
  enabled?: boolean
  /** Which half it is where two buttons form a pill. */
  side?: 'left' | 'right'
  onTap: () => void
}

const corners = { left: 'rounded-l-full', right: 'rounded-r-full' }

export function MallBuyButton({ label, isSoft = false, enabled = true, side, onTap }: MallBuyButtonProps) {
  return (
    <button
      type="button"
      disabled={!enabled}
      className={`h-11 min-w-0 flex-1 truncate px-0.5 font-medium max-[360px]:text-[13px] text-on-main active:brightness-90 disabled:bg-fill disabled:text-muted ${isSoft ? 'bg-main/80' : 'bg-main'} ${side ? corners[side] : 'rounded-full'}`}
      onClick={onTap}
    >
      {label}
    </button>
  )
}
