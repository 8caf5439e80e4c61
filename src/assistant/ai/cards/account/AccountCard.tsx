/*
 * Puts a title and a two-column grid of figures into a single button. Entries are tuples of icon,
 * label and value, and the label is the key, so the labels within one card must differ.
 */
import { dropUnpairedSurrogates } from '#/lib/texts.ts'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

interface AccountCardProps {
  title: string
  /** Those without a value are left out. */
  entries: [icon: IconName, label: string, value: string][]
  onTap: () => void
}

/** The figures of an account; a tap anywhere opens it. */
export function AccountCard({ title, entries, onTap }: AccountCardProps) {
  // Only phrasing elements such as span may stand inside a button, hence no div or heading here.
  // An entry whose value is "" renders nothing and takes no cell, so the entries after it move up.
  return (
    <button
      type="button"
      className="flex w-full flex-col gap-3 rounded-xl border border-line bg-fill p-4 text-left active:brightness-97"
      onClick={onTap}
    >
      <span className="font-semibold">{title}</span>
      <span className="grid w-full grid-cols-2 gap-x-4 gap-y-3">
        {entries.map(
          ([icon, label, value]) =>
            value && (
              <span key={label} className="flex items-center gap-2">
                <Icon name={icon} size={18} colour="var(--main)" />
                <span className="min-w-0">
                  <span className="block text-[11px] text-muted">{label}</span>
                  <span className="wrap-anywhere block font-semibold text-[15px]">
                    {dropUnpairedSurrogates(value)}
                  </span>
                </span>
              </span>
            ),
        )}
      </span>
    </button>
  )
}
