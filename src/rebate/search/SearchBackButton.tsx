/*
 * Closes the page on a tap. `close` is called without arguments, so that the click event isn't
 * handed on as a result.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { Icon } from '#/ui/icons/Icon.tsx'

/** The arrow before a search field. */
export function SearchBackButton() {
  const close = useClose()
  return (
    <button
      type="button"
      aria-label="返回"
      className="grid h-full min-h-10 w-9 shrink-0 place-items-center active:opacity-60"
      onClick={() => close()}
    >
      <Icon name="chevronLeft" size={20} />
    </button>
  )
}
