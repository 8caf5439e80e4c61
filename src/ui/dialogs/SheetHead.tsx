import { useClose } from '#/navigator/useEntry.ts'
import { Icon } from '../icons/Icon.tsx'

/** The title of a sheet, with a button that closes it. */
export function SheetHead({ title }: { title: string }) {
  const close = useClose()
  return (
    <header className="flex shrink-0 items-center border-line border-b pl-13">
      <h2 className="min-w-0 flex-1 truncate text-center font-bold text-lg">{title}</h2>
      <button
        type="button"
        aria-label="关闭"
        className="grid size-13 place-items-center active:opacity-60"
        onClick={() => close()}
      >
        <Icon name="close" size={22} />
      </button>
    </header>
  )
}
