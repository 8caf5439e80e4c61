import { Icon, type IconName } from './Icon.tsx'

interface RoundButtonProps {
  icon: IconName
  /** Says what the button does. */
  label: string
  onTap: () => void
  /** Size and place. */
  className: string
}

/** An icon on a dark disc, to lie over pictures and pages of others. */
export function RoundButton({ icon, label, onTap, className }: RoundButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      className={`finger-sized grid place-items-center rounded-full bg-black/26 text-white active:opacity-60 ${className}`}
      onClick={onTap}
    >
      <Icon name={icon} size={20} />
    </button>
  )
}
