import type { ReactNode } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

/** The lower edge of a page of goods: what one can do with them, and the way to buy them. */
export function BuyBar({ hint, children }: { hint?: ReactNode; children: ReactNode }) {
  return (
    <footer className="relative shrink-0 bg-surface px-2 pt-2 pb-[calc(var(--inset-bottom)+8px)] shadow-[0_-1px_0_var(--line)]">
      {hint}
      <div className="relative flex items-center gap-2">{children}</div>
    </footer>
  )
}

interface BuyBarActionProps {
  icon: IconName
  label: string
  /** Of something that can be on or off. */
  isOn?: boolean
  /** In place of the theme's colour. */
  colourWhenOn?: string
  className?: string
  onTap: () => void
  /** Lies over the icon. */
  children?: ReactNode
}

export function BuyBarAction(props: BuyBarActionProps) {
  const { icon, label, isOn, colourWhenOn = 'var(--main)', className = 'w-14 text-[13px]' } = props
  return (
    <button
      type="button"
      aria-pressed={isOn}
      className={`relative flex h-11 flex-col items-center justify-center gap-1 whitespace-nowrap text-muted active:opacity-60 ${className}`}
      onClick={props.onTap}
    >
      <Icon name={icon} size={20} colour={isOn ? colourWhenOn : undefined} />
      {label}
      {props.children}
    </button>
  )
}
