/*
 * Draws the actions that mallOrderButtons allows for an order and runs the one tapped. The list
 * card and the detail page share it; the latter passes onRemoved to close itself.
 */
import type { MallOrder } from '#/services/mall/MallOrder.ts'
import { Button } from '#/ui/form/Button.tsx'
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
        <Button
          key={label}
          look={look}
          size={large ? 'medium' : 'small'}
          onClick={async () => {
            // The action must stand before removes in the condition: the other way round, actions
            // that do not remove the order would never run. onRemoved follows only a truthy result
            // of an action that removes.
            if ((await run(order)) && removes) onRemoved?.()
          }}
        >
          {label}
        </Button>
      ))}
    </div>
  )
}
