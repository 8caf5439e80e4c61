/*
 * Lays out the given actions as a row of equally wide buttons and leaves what a tap does to the
 * caller.
 */
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

interface PosterAction {
  icon: IconName
  /**
   * Also the React key of its button, so two actions in one bar must not share a label.
   */
  label: string
  onTap: () => void
}

/** What can be done with the poster above it. */
export function PosterBar({ actions }: { actions: PosterAction[] }) {
  return (
    <div className="mx-4 mb-[calc(var(--inset-bottom)+12px)] flex h-10 shrink-0 rounded-xl bg-surface shadow-sm">
      {actions.map(({ icon, label, onTap }) => (
        <button
          key={label}
          type="button"
          className="finger-sized flex flex-1 items-center justify-center gap-1.5 text-sm active:opacity-60"
          onClick={onTap}
        >
          <Icon name={icon} size={15} />
          {label}
        </button>
      ))}
    </div>
  )
}
