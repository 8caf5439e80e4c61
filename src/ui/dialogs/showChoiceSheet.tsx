/*
 * Offers texts in a bottom sheet and hands the choice to a callback; the returned promise carries
 * no value. All calls share one `oneOnTop` guard, so a call made while the sheet lies on top
 * resolves to undefined and its callback never runs. Dragging the sheet away closes it without the
 * callback, unlike the cancel row.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { oneOnTop } from './oneOnTop.ts'
import { showBottomSheet } from './showAppDialog.tsx'

/** Runs with the number of the chosen entry, from 1, and its text; with 0 and "取消" for the last row. */
type OnChosen = (number: number, text: string) => void

/** Offers a short list at the bottom of the screen. */
export const showChoiceSheet = oneOnTop((onChosen: OnChosen, options: string[]) =>
  showBottomSheet(<PickerDialog options={options} onChosen={onChosen} />),
)

function PickerDialog({ options, onChosen }: { options: string[]; onChosen: OnChosen }) {
  const close = useClose()
  // The callback runs before the sheet closes, so calling `showChoiceSheet` straight from it still
  // finds this sheet on top and opens nothing.
  const choose = (number: number, text: string) => {
    onChosen(number, text)
    close()
  }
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
              onClick={() => choose(index + 1, option)}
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
        onClick={() => choose(0, '取消')}
      >
        取消
      </button>
    </div>
  )
}
