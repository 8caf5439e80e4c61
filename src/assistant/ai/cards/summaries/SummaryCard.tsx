import { Icon } from '#/ui/icons/Icon.tsx'
import { CardHead, type CardHeadProps } from './CardHead.tsx'

interface SummaryCardProps extends CardHeadProps {
  /** Both ends of the background's gradient, as classes. The colours show the state at a glance. */
  colours: string
  /** There are no records: the card is grey and shows no figures. */
  isEmpty?: boolean
  chips?: string[]
  /** What stands at the lower edge to say where a tap leads. */
  action?: string
  onTap: () => void
}

/** Sums up one of the user's pages, such as their coupons. A tap anywhere opens that page. */
export function SummaryCard(props: SummaryCardProps) {
  const { icon, title, figures, isEmpty, chips = [], action, onTap } = props
  const colours = isEmpty ? 'from-[#546e7a] to-[#37474f]' : props.colours
  return (
    <button
      type="button"
      className={`flex w-full flex-col items-stretch gap-3 rounded-xl bg-linear-to-br p-4 text-left text-white active:brightness-92 ${colours}`}
      onClick={onTap}
    >
      <CardHead icon={icon} title={title} figures={isEmpty ? [] : figures} />
      {chips.length > 0 && (
        <span className="flex flex-wrap gap-x-2 gap-y-1">
          {chips.map((chip) => (
            <span
              key={chip}
              className="max-w-full truncate rounded-[10px] bg-white/15 px-2 py-0.5 text-[11px] text-white/90"
            >
              {chip}
            </span>
          ))}
        </span>
      )}
      {action && (
        <span className="flex items-center justify-center gap-1 rounded-lg bg-white/20 py-2 font-medium text-[13px]">
          {action}
          <Icon name="chevronRight" size={14} />
        </span>
      )}
    </button>
  )
}
