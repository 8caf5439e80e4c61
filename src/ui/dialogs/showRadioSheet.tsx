import { useClose } from '#/navigator/useEntry.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { showBottomSheet } from './showAppDialog.tsx'

interface RadioSheetProps {
  title: string
  options: string[]
  /** The place of the option that holds so far, if any. */
  chosen?: number
}

/** Lets the user choose one of several options. Answers its place. */
export function showRadioSheet(props: RadioSheetProps) {
  return showBottomSheet<number>(<RadioSheet {...props} />)
}

function RadioSheet({ title, options, chosen }: RadioSheetProps) {
  const close = useClose()
  return (
    <div className="flex max-h-[60vh] flex-col rounded-t-2xl bg-surface">
      <h2 className="shrink-0 border-line border-b p-4 text-center font-semibold text-base">{title}</h2>
      <div
        role="radiogroup"
        aria-label={title}
        className="min-h-0 divide-y divide-line overflow-y-auto pb-(--inset-bottom)"
      >
        {options.length === 0 && <EmptyStateView message="暂无数据" />}
        {options.map((option, index) => (
          // biome-ignore lint/a11y/useSemanticElements: a radio button of the browser doesn't answer a tap on what is chosen already
          <button
            key={index}
            type="button"
            role="radio"
            aria-checked={index === chosen}
            className="flex min-h-13 w-full items-center gap-3 px-4 py-2 text-left text-[15px] active:bg-fill"
            onClick={() => close(index)}
          >
            <span className="wrap-anywhere min-w-0 flex-1">{option}</span>
            <Icon
              name={index === chosen ? 'checkDisc' : 'circle'}
              size={20}
              colour={index === chosen ? 'var(--main)' : 'var(--faint)'}
            />
          </button>
        ))}
      </div>
    </div>
  )
}
