/*
 * Shows loaded options as radio rows; a tap reports the option and closes the sheet. The type
 * parameter lets a caller get back its own option type in full, not just the fields drawn here.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { Sheet } from '#/ui/dialogs/Sheet.tsx'
import { RadioRow } from '#/ui/form/RadioRow.tsx'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { DataListView, type Loaded } from '#/ui/list/DataListView.tsx'

interface Option {
  value: string | number
  label: string
  icon?: IconName
}

interface OptionSheetProps<Offered extends Option> {
  title: string
  /** Loads the options. */
  controller: Loaded
  /**
   * A function, because it is called when the content is built: by then the controller has loaded,
   * and the caller can derive the list from it.
   */
  options: () => Offered[]
  /** The value of the chosen option. */
  chosen: string | number | undefined
  onChoose: (option: Offered) => void
}

/** A sheet to choose one of several options that the server offers. */
export function OptionSheet<Offered extends Option>(props: OptionSheetProps<Offered>) {
  const { title, controller, options, chosen, onChoose } = props
  const close = useClose()
  const choose = (option: Offered) => {
    // There is no separate confirm step: the choice is reported first, then the sheet closes.
    onChoose(option)
    close()
  }
  return (
    <Sheet title={title}>
      <DataListView
        controller={controller}
        contentBuilder={() => (
          <div role="radiogroup" aria-label={title} className="divide-y divide-line">
            {options().map((option) => {
              // Values are compared strictly, so 0 can be the chosen one, and an undefined choice
              // marks no row.
              const { value, label, icon } = option
              return (
                <RadioRow
                  key={value}
                  isChosen={value === chosen}
                  picture={icon && <Icon name={icon} size={22} />}
                  onTap={() => choose(option)}
                >
                  {label}
                </RadioRow>
              )
            })}
          </div>
        )}
      />
    </Sheet>
  )
}
