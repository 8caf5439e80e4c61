import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { Spinner } from '#/ui/Spinner.tsx'

interface ClassicPullProps {
  icon: IconName | 'spinner'
  text: string
  /** The line about the last update. */
  update?: string
}

/** The header and the footer of the few lists that show when they were last updated. */
export function ClassicPull({ icon, text, update }: ClassicPullProps) {
  return (
    <div className="flex h-14 items-center justify-center gap-4">
      {icon === 'spinner' ? <Spinner colour="var(--text)" /> : <Icon name={icon} />}
      <div role="status" className="text-center">
        <p>{text}</p>
        {update && <p className="text-muted text-xs">{update}</p>}
      </div>
    </div>
  )
}
