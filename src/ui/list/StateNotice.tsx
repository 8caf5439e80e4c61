import type { RequestFailure } from '#/net/RequestFailure.ts'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { EmptyStateView } from './EmptyStateView.tsx'

interface StateNoticeProps {
  icon?: IconName
  message: string | RequestFailure | undefined
  /** Tries again what has failed. */
  onRetry?: () => void
}

/** Stands on a page or in a list in place of its content: says under an icon that there is none, or why. */
export function StateNotice({ icon, message, onRetry }: StateNoticeProps) {
  return (
    <div>
      <Icon
        name={icon ?? (onRetry ? 'errorCircle' : 'inbox')}
        size={60}
        colour="var(--on-page,var(--faint))"
        className="mx-auto"
      />
      <EmptyStateView message={message} onTap={onRetry} />
    </div>
  )
}
