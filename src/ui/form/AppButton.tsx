import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { type Colour, fade } from '#/ui/style/colours.ts'
import './form.css'

interface AppButtonProps {
  label: string
  onTap: () => void
  enabled?: boolean
  /** What it has set going takes its time: a ring turns, and taps do nothing. */
  isBusy?: boolean
  /** A tap on it spends, orders, or can't be taken back. */
  spends?: boolean
  fontWeight?: number
  fontSize?: number
  icon?: IconName
  fillColour?: Colour
  labelColour?: Colour
  /** Beats like a heart every two seconds, while enabled. */
  pulse?: boolean
  innerPadding?: number
  cornerRadius?: number
  height?: number
}

/** The filled button that carries out what a page is for. It takes the width that it is given. */
export function AppButton({ label, onTap, isBusy, spends, height = 48, ...props }: AppButtonProps) {
  const enabled = props.enabled !== false && !isBusy
  const fill = props.fillColour ?? 'var(--main)'
  const colours = enabled
    ? {
        background: `${fill} border-box`,
        borderColor: 'transparent',
        color: props.labelColour ?? 'var(--on-main)',
        boxShadow: `0 4px 12px ${fade(fill, 0.35)}`,
      }
    : { background: 'var(--fill)', borderColor: 'var(--line)', color: 'var(--faint)' }
  return (
    <div className={props.pulse && enabled ? 'heartbeat' : undefined}>
      <button
        type="button"
        disabled={!enabled}
        data-spends={spends || undefined}
        className="finger-sized flex w-full items-center justify-center gap-2 border transition duration-200 enabled:active:brightness-90"
        style={{
          ...colours,
          minHeight: height,
          paddingInline: props.innerPadding,
          borderRadius: props.cornerRadius ?? 12,
          fontSize: props.fontSize ?? 17,
          fontWeight: props.fontWeight ?? 600,
        }}
        onClick={onTap}
      >
        {isBusy ? (
          <Spinner size={18} colour="currentColor" />
        ) : (
          props.icon && <Icon name={props.icon} size={20} />
        )}
        <span className="truncate">{label}</span>
      </button>
    </div>
  )
}
