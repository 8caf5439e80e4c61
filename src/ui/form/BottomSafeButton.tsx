import type { IconName } from '#/ui/icons/Icon.tsx'
import { AppButton } from './AppButton.tsx'

interface BottomSafeButtonProps {
  label: string
  icon?: IconName
  onTap: () => void
  enabled?: boolean
  /** A tap on it spends, orders, or can't be taken back. */
  spends?: boolean
  height?: number
  cornerRadius?: number
}

/** A button at the bottom edge of a page, clear of the system's bar. */
export function BottomSafeButton(props: BottomSafeButtonProps) {
  return (
    <div className="shrink-0 px-4 pt-2.5 pb-[calc(var(--inset-bottom)+10px)]">
      <AppButton {...props} />
    </div>
  )
}
