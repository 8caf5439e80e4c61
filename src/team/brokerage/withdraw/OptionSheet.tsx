import { useClose } from '#/navigator/useEntry.ts'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { DataListView, type Loaded } from '#/ui/list/DataListView.tsx'

interface Option {
  value: string | number
  label: string
  icon?: IconName
}

interface OptionSheetProps<Offered extends Option> {
  title: string
  /** Brings the options. */
  controller: Loaded
  options: () => Offered[]
  /** The value of what is chosen now. */
  chosen: string | number | undefined
  onChoose: (option: Offered) => void
}

/** Offers what the server allows; the chosen one carries a mark. */
export function OptionSheet<Offered extends Option>(props: OptionSheetProps<Offered>) {
  const { title, controller, options, chosen, onChoose } = props
  const close = useClose()
  return (
    <div className="flex min-h-0 flex-col rounded-t-2xl bg-surface pb-(--inset-bottom)">
      <h2 className="border-line border-b py-4 text-center font-semibold text-base">{title}</h2>
      <div className="max-h-[50vh] min-h-16 overflow-y-auto">
        <DataListView
          controller={controller}
          contentBuilder={() =>
            options().map((option) => {
              const { value, label, icon } = option
              return (
                <button
                  key={value}
                  type="button"
                  aria-pressed={value === chosen}
                  className="flex min-h-13 w-full items-center gap-3 px-5 py-2 text-left text-[15px] active:bg-fill aria-pressed:font-bold aria-pressed:text-main"
                  onClick={() => {
                    onChoose(option)
                    close()
                  }}
                >
                  {icon && <Icon name={icon} size={22} />}
                  <span className="min-w-0 flex-1">{label}</span>
                  {value === chosen && <Icon name="checkCircle" size={20} />}
                </button>
              )
            })
          }
        />
      </div>
    </div>
  )
}
