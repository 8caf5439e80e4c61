/*
 * Draws one property of the goods as a row of buttons, one for each value. The buttons keep no
 * state: each render asks the shared choice for a value's status, and a tap writes back to that
 * same choice. Because the component observes it, a tap here can also change the looks in the
 * other groups.
 */
import { observer } from 'mobx-react-lite'
import type { SkuChoice, ValueStatus } from '../sale/SkuChoice.ts'

interface SpecGroupProps {
  name: string
  values: string[]
  choice: SkuChoice
}

/**
 * Only soldOut also disables the button. A value that is apart keeps its tap, since that is the
 * way to switch to it.
 */
const looks: Record<ValueStatus, string> = {
  chosen: 'border-main bg-main/10 text-main',
  open: 'border-transparent bg-fill',
  apart: 'border-faint border-dashed text-muted',
  soldOut: 'border-transparent bg-fill text-faint line-through',
}

/**
 * A property with its values. A value that can't be combined with the chosen ones is marked; choosing it
 * clears them.
 */
export const SpecGroup = observer(function SpecGroup({ name, values, choice }: SpecGroupProps) {
  return (
    <fieldset>
      <legend className="mb-2 font-medium">{name}</legend>
      <div className="flex flex-wrap gap-2">
        {values.map((value) => {
          const status = choice.statusOf(name, value)
          return (
            <button
              key={value}
              type="button"
              disabled={status === 'soldOut'}
              aria-pressed={status === 'chosen'}
              className={`min-h-9 min-w-12 rounded-sm border px-3 py-1.5 text-[13px] wrap-anywhere ${looks[status]}`}
              onClick={() => choice.choose(name, value)}
            >
              {value}
            </button>
          )
        })}
      </div>
    </fieldset>
  )
})
