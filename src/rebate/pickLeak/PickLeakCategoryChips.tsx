/*
 * Shows all category titles as chips in three columns, marks the selected one, and closes its
 * sheet with the index of the tapped one.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { pickGreen } from '#/rebate/cards/parts/pickGreen.ts'

interface PickLeakCategoryChipsProps {
  titles: string[]
  selected: number
}

/** All categories at once. The sheet closes with the number of the chosen one. */
export function PickLeakCategoryChips({ titles, selected }: PickLeakCategoryChipsProps) {
  // The value given to close is what showBottomSheet resolves to in PickLeakCategories, so it must
  // stay an index into titles.
  const close = useClose()
  return (
    <div
      className={`grid min-h-0 grid-cols-3 gap-2 overflow-y-auto p-4 pb-[calc(var(--inset-bottom)+16px)] ${pickGreen}`}
    >
      {titles.map((title, index) => (
        <button
          key={index}
          type="button"
          aria-pressed={index === selected}
          className="rounded-md border border-transparent bg-fill px-1 py-2 wrap-anywhere aria-pressed:border-main aria-pressed:bg-main/15 aria-pressed:text-main"
          onClick={() => close(index)}
        >
          {title}
        </button>
      ))}
    </div>
  )
}
