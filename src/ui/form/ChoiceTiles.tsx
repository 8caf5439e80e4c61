import { type ReactNode, useId } from 'react'

interface ChoiceTilesProps<Option> {
  /** Says what is chosen. */
  label: string
  options: readonly Option[]
  chosen: Option | undefined
  onChoose: (option: Option) => void
  /** Shows an option that is more than a text. */
  tileOf?: (option: Option) => ReactNode
}

/** A few short options of which one is chosen, three in a row. */
export function ChoiceTiles<Option>(props: ChoiceTilesProps<Option>) {
  const { tileOf = (option) => <span className="block truncate py-3">{String(option)}</span> } = props
  const name = useId()
  return (
    <div role="radiogroup" aria-label={props.label} className="grid grid-cols-3 gap-2.5">
      {props.options.map((option, index) => (
        <label
          key={index}
          data-chosen={option === props.chosen || undefined}
          className="group relative rounded-lg border border-line bg-surface text-center data-chosen:border-main data-chosen:bg-main/10 data-chosen:text-main"
        >
          <input
            type="radio"
            name={name}
            className="absolute inset-0 opacity-0"
            checked={option === props.chosen}
            onChange={() => props.onChoose(option)}
          />
          {tileOf(option)}
        </label>
      ))}
    </div>
  )
}
