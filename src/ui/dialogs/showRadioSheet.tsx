import { useClose } from '#/navigator/useEntry.ts'
import { RadioRow } from '../form/RadioRow.tsx'
import { EmptyStateView } from '../list/EmptyStateView.tsx'
import { Sheet } from './Sheet.tsx'
import { showBottomSheet } from './showAppDialog.tsx'

interface RadioSheetProps {
  title: string
  options: string[]
  /** The place of the option that holds so far, if any. */
  chosen?: number
}

/** Lets the user choose one of several options. Returns its place. */
export function showRadioSheet(props: RadioSheetProps) {
  return showBottomSheet<number>(<RadioSheet {...props} />)
}

function RadioSheet({ title, options, chosen }: RadioSheetProps) {
  const close = useClose()
  return (
    <Sheet title={title}>
      <div role="radiogroup" aria-label={title} className="divide-y divide-line">
        {options.length === 0 && <EmptyStateView message="暂无数据" />}
        {options.map((option, index) => (
          <RadioRow key={index} isChosen={index === chosen} onTap={() => close(index)}>
            {option}
          </RadioRow>
        ))}
      </div>
    </Sheet>
  )
}
