import type { MallOrder } from '#/services/mall/MallOrder.ts'
import { RecordButton } from '../records/RecordButton.tsx'
import { mallOrderButtons } from './orderActions.ts'

interface OrderButtonsProps {
  order: MallOrder
  large?: boolean
  onRemoved?: () => void
}

/** What can be done with an order, at the right end of its row. */
export function OrderButtons({ order, large, onRemoved }: OrderButtonsProps) {
  return (
    <div className="flex flex-wrap justify-end gap-2">
      {mallOrderButtons(order).map(({ label, look, run, removes }) => (
        <RecordButton
          key={label}
          label={label}
          look={look}
          large={large}
          onTap={async () => {
            if ((await run(order)) && removes) onRemoved?.()
          }}
        />
      ))}
    </div>
  )
}
