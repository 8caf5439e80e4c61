/*
 * Keeps whether a set of shortcuts is unfolded and draws a round button that toggles it. While
 * unfolded, a backdrop covers the page and the shortcuts stand beside or above the button; a tap
 * on the backdrop, the back action or a chosen shortcut folds them. Folding and unfolding both go
 * through one function, which tells the navigator before it sets the state. ShortcutButton draws a
 * single shortcut and picks a label colour that suits the current theme.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { useBackHandler } from '#/navigator/useEntry.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentProperty } from '#/store/template.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { IconFromConfig } from '#/ui/picture/BuildIconFromUrl.tsx'
import { darkModeTextColor, isPale, parseHexArgbColor } from '#/ui/style/colours.ts'

interface Shortcut extends LinkItem {
  imgUrl?: string
  text?: string
  textColor?: string
}

interface FloatingActionButtonProperty extends ComponentProperty {
  list?: Shortcut[]
  direction?: 'horizontal' | 'vertical'
  showText?: boolean
}

/** Floats over a server page and unfolds shortcuts: to its left, in as many rows as they need, or above it. */
export function DiyFloatingActionButton({ property }: { property: FloatingActionButtonProperty }) {
  const { list = [], direction, showText = true } = property
  const [expanded, setExpanded] = useState(false)
  const unfold = (isUnfolded: boolean) => {
    navigatorContext.noteChange()
    setExpanded(isUnfolded)
  }
  const fold = () => unfold(false)
  // The hook stands before the early return, since React needs the same hooks in each render, also
  // when the list becomes empty. The handler returns the value that this render saw, so it is
  // still true right after fold was called.
  useBackHandler(() => {
    if (expanded) fold()
    return expanded
  })
  if (list.length === 0) return null

  // Folds first, so the shortcuts are already closing while the link opens; a shortcut without a
  // link only folds.
  const open = (shortcut: Shortcut) => {
    fold()
    if (shortcut.url) void openDiyLinkWithLogin(shortcut)
  }

  return (
    <>
      {expanded && (
        <button type="button" aria-label="收起" className="absolute inset-0 bg-black/40" onClick={fold} />
      )}
      <div
        className={`pointer-events-none absolute right-4 bottom-25 flex max-w-[calc(100%-32px)] gap-2 *:pointer-events-auto ${direction === 'horizontal' ? 'flex-row-reverse flex-wrap-reverse items-center' : 'flex-col-reverse items-end *:not-first:mr-2'}`}
      >
        <button
          type="button"
          aria-label="快捷入口"
          aria-expanded={expanded}
          className="grid size-14 place-items-center rounded-full bg-main text-on-main shadow-[0_4px_8px_#0003] active:brightness-90"
          onClick={() => unfold(!expanded)}
        >
          <Icon
            name="plus"
            size={28}
            className={`transition-transform duration-200 ${expanded ? 'rotate-45' : ''}`}
          />
        </button>
        {expanded &&
          list.map((shortcut, index) => (
            <ShortcutButton
              key={index}
              shortcut={shortcut}
              showText={showText}
              onTap={() => open(shortcut)}
            />
          ))}
      </div>
    </>
  )
}

interface ShortcutButtonProps {
  shortcut: Shortcut
  showText: boolean
  onTap: () => void
}

const ShortcutButton = observer(function ShortcutButton(props: ShortcutButtonProps) {
  const { shortcut, showText, onTap } = props
  const { text, textColor = '#333333', imgUrl } = shortcut
  const colour = darkModeTextColor(textColor, 'var(--text)', parseHexArgbColor)
  // A pale label would hardly show on a light surface, so outside the dark theme it takes the
  // theme's text colour instead. In the dark theme a pale colour stays as it is.
  const isLost = isPale(colour) && !isDarkTheme()
  return (
    <button
      type="button"
      aria-label={text}
      className="flex max-w-full items-center gap-2 text-xs active:opacity-60"
      onClick={onTap}
    >
      {showText && text && (
        <span
          className="truncate rounded-md bg-surface px-2 py-1"
          style={{ color: isLost ? 'var(--text)' : colour }}
        >
          {text}
        </span>
      )}
      <IconFromConfig item={{ iconUrl: imgUrl }} width={40} height={40} />
    </button>
  )
})
