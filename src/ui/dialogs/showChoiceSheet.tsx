import { useClose } from '#/navigator/useEntry.ts'
import { showBottomSheet } from './showAppDialog.tsx'

/** Offers a short list at the bottom of the screen. Answers the place of what is chosen, if anything is. */
export function showChoiceSheet(options: string[]): Promise<number | undefined> {
  return showBottomSheet<number>(<PickerDialog options={options} />)
}

function PickerDialog({ options }: { options: string[] }) {
  const close = useClose()
  return (
    <div className="flex min-h-0 flex-col text-lg">
      <h2 className="flex h-[50px] shrink-0 items-center justify-center border-line border-b-[0.6px] box-content text-[13px] text-muted">
        请选择
      </h2>
      <ul className="min-h-0 divide-y divide-line overflow-y-auto">
        {options.map((option, index) => (
          <li key={index}>
            <button
              type="button"
              className="h-[50px] w-full truncate px-4 active:bg-fill"
              onClick={() => close(index)}
            >
              {option}
            </button>
          </li>
        ))}
      </ul>
      <div className="h-[5px] shrink-0 bg-line" />
      <button
        type="button"
        className="box-content h-[50px] shrink-0 pb-(--inset-bottom) active:bg-fill"
        onClick={() => close()}
      >
        取消
      </button>
    </div>
  )
}
