import type { ReactNode } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

type CustomButtonStyle = keyof typeof styles

/** Black turns to white in the dark theme, where it would not be seen. */
const styles = {
  black: { fill: 'var(--text)', text: 'var(--surface)', border: 'none', mark: 'logo' },
  wechat: { fill: '#4caf50', text: '#ffffff', border: '1px solid var(--surface)', mark: 'wechat' },
} satisfies Record<string, { fill: Colour; text: Colour; border: string; mark: IconName }>

interface LogoButtonProps {
  label: string
  style: CustomButtonStyle
  onTap: () => void
  showLogo?: boolean
  /** In place of the style's own mark. */
  logo?: ReactNode
  logoAlignment?: 'centre' | 'start'
  /** Between the logo at the start and the label. */
  gap?: number
  fillColour?: Colour
  textColour?: Colour
  cornerRadius?: number
}

/** A way to log in, with the mark of the service that it goes through. */
export function LogoButton({
  label,
  onTap,
  showLogo = true,
  logoAlignment = 'centre',
  ...props
}: LogoButtonProps) {
  const style = styles[props.style]
  const centred = logoAlignment === 'centre'
  return (
    <button
      type="button"
      className="flex h-11 w-full items-center justify-center px-4 text-[18.92px] tracking-[-0.41px] active:opacity-40"
      style={{
        background: props.fillColour ?? style.fill,
        color: props.textColour ?? style.text,
        border: style.border,
        borderRadius: props.cornerRadius ?? 8,
      }}
      onClick={onTap}
    >
      {showLogo && (
        <span className="flex h-[30px] w-7 shrink-0 items-center justify-center pb-1">
          {props.logo ?? <Icon name={style.mark} size={19} />}
        </span>
      )}
      <span className={`truncate ${centred ? 'flex-1' : ''}`} style={{ marginLeft: centred ? 0 : props.gap }}>
        {label}
      </span>
      {centred && showLogo && <span className="w-7 shrink-0" />}
    </button>
  )
}
