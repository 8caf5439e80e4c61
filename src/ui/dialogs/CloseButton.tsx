import { useClose } from '#/navigator/useEntry.ts'
import { Icon } from '../icons/Icon.tsx'

/** Closes the dialog, sheet or panel in whose corner it stands. */
export function CloseButton({ className = '' }: { className?: string }) {
  const close = useClose()
  return (
    <button
      type="button"
      aria-label="关闭"
      className={`finger-sized grid size-8 shrink-0 place-items-center active:opacity-60 ${className}`}
      onClick={() => close()}
    >
      <Icon name="close" size={22} />
    </button>
  )
}
