import { Icon } from '#/ui/icons/Icon.tsx'

interface HideAmountsButtonProps {
  amountsVisible: boolean
  onChange: (amountsVisible: boolean) => void
}

/** An eye that is open as long as the amounts beside it can be read. */
export function HideAmountsButton({ amountsVisible, onChange }: HideAmountsButtonProps) {
  return (
    <button
      type="button"
      aria-label={amountsVisible ? '隐藏金额' : '显示金额'}
      className="grid size-11 place-items-center active:opacity-60"
      onClick={() => onChange(!amountsVisible)}
    >
      <Icon name={amountsVisible ? 'eye' : 'eyeOff'} size={18} />
    </button>
  )
}
