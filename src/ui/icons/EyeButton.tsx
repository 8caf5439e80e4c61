import { Icon } from './Icon.tsx'

interface EyeButtonProps {
  /** What it shows and hides. */
  label: string
  isOpen: boolean
  onChange: (isOpen: boolean) => void
}

/** An eye that is open as long as what stands beside it can be read. */
export function EyeButton({ label, isOpen, onChange }: EyeButtonProps) {
  return (
    <button
      type="button"
      aria-label={`${isOpen ? '隐藏' : '显示'}${label}`}
      className="finger-sized shrink-0 active:opacity-60"
      onClick={() => onChange(!isOpen)}
    >
      <Icon name={isOpen ? 'eye' : 'eyeOff'} size={18} />
    </button>
  )
}
