/*
 * Shows a list of configured entries as a row of buttons that does not shrink beside its
 * neighbours. An entry is handed on whole, both to the icon and to the link opener.
 */
import { observer } from 'mobx-react-lite'
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { BuildIconFromUrl, type IconItem } from '#/ui/picture/BuildIconFromUrl.tsx'
import { darkModeTextColor } from '#/ui/style/colours.ts'

export interface RightMenuEntry extends LinkItem, IconItem {
  title?: string
  titleColor?: string
}

/** Small entries after the search field, each with its icon above its title. */
export const RightMenu = observer(function RightMenu({ entries }: { entries: unknown }) {
  // The list arrives untyped, and this check covers only its being an array; the shape of the
  // entries rests on the cast below. An empty array still leaves the padded box.
  if (!Array.isArray(entries)) return null
  return (
    <div className="flex shrink-0 pl-1">
      {(entries as RightMenuEntry[]).map((entry, index) => (
        <button
          key={index}
          type="button"
          className="flex flex-col items-center whitespace-nowrap px-1.5 text-[10px] active:opacity-60"
          style={{ color: darkModeTextColor(entry.titleColor, 'var(--text)') }}
          onClick={() => openDiyLinkWithLogin(entry)}
        >
          <BuildIconFromUrl item={entry} width={20} height={20} />
          {entry.title}
        </button>
      ))}
    </div>
  )
})
