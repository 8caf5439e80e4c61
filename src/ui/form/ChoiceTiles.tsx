import { useId } from 'react'

interface ChoiceTilesProps<Option extends string> {
  /** Says what is chosen. */
  label: string
  options: readonly Option[]
  chosen: Option | undefined
  onChoose: (option: Option) => void
}

/** A few short options of which one is chosen, three in a row. */
export function ChoiceTiles<Option extends string>(props: ChoiceTilesProps<Option>) {
  const name = useId()
  return (
    <div role="radiogroup" aria-label={props.label} className="grid grid-cols-3 gap-2.5">
      {props.options.map((option) => (
        <label
          key={option}
          className="relative truncate rounded-lg border border-line bg-surface py-3 text-center has-checked:border-main has-checked:bg-main/10 has-checked:text-main"
        >
          <input
            type="radio"
            name={name}
            className="absolute inset-0 opacity-0"
            checked={option === props.chosen}
            onChange={() => props.onChoose(option)}
          />
          {option}
        </label>
      ))}
    </div>
  )
}
