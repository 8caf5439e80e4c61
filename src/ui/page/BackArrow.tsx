import { useStandsInTab } from '#/navigator/tabPlace.tsx'
import { useClose } from '#/navigator/useEntry.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

/** The arrow at the start of a bar other than `BuildAppBar`; it closes the page. A page in a tab has none. */
export function BackArrow({ colour, className = 'w-9' }: { colour?: Colour; className?: string }) {
  const close = useClose()
  if (useStandsInTab()) return null
  return (
    <button
      type="button"
      aria-label="返回"
      className={`grid h-full min-h-10 shrink-0 place-items-center active:opacity-60 ${className}`}
      style={{ color: colour }}
      onClick={() => close()}
    >
      <Icon name="chevronLeft" size={20} />
    </button>
  )
}
