/*
 * Renders the icon, the title and a row of figures for the top of a coloured card. The figures are
 * filtered first, and their joined length then sets one font size for the whole row, so that a
 * long amount shrinks its neighbours too. Without figures the row is left out.
 */
import { Fragment } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { cqwFont } from '#/ui/style/cqw.ts'

type Figure = [label: string, value: string | number, more?: string]

export interface CardHeadProps {
  icon: IconName
  title: string
  /** Side by side; those that are false are left out. */
  figures?: (Figure | false)[]
}

/** What a coloured card is about. */
export function CardHead({ icon, title, ...props }: CardHeadProps) {
  const figures = (props.figures ?? []).filter((figure) => figure !== false)
  // Long figures share the width.
  const letters = figures.map(([, value]) => value).join('').length
  // Each figure takes 20 of the 160 units for its surroundings, and the letters share the rest.
  // For 3 and "¥12.50" that is (160 - 40) / 7, about 17.1, with 22px as the upper limit.
  const fontSize = `min(22px, ${cqwFont((160 - figures.length * 20) / letters)})`
  return (
    <span className="@container block text-white">
      <span className="flex items-center gap-2 font-bold text-base">
        <Icon name={icon} size={20} />
        {title}
      </span>
      {figures.length > 0 && (
        <span className="mt-3 flex items-start">
          {figures.map(([label, value, more], index) => (
            <Fragment key={label}>
              {index > 0 && <span className="mt-2 h-8 w-px shrink-0 bg-white/24" />}
              <span className="flex flex-auto flex-col items-center whitespace-nowrap px-1">
                <span className="flex h-7 items-center font-bold" style={{ fontSize }}>
                  {value}
                </span>
                <span className="text-[11px] text-white/90">{label}</span>
                {more && <span className="text-[10px] text-white/90">{more}</span>}
              </span>
            </Fragment>
          ))}
        </span>
      )}
    </span>
  )
}
