import type { ComponentProps } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { AddressSummary } from './AddressSummary.tsx'

interface PlaceButtonProps {
  place: ComponentProps<typeof AddressSummary>['address'] | undefined
  /** Shown while no place is chosen. */
  hint: string
  icon?: IconName
  onTap: () => void
}

/** The address of an order, or the store where it is collected. A tap chooses another one. */
export function PlaceButton({ place, hint, icon = 'location', onTap }: PlaceButtonProps) {
  return (
    <button
      type="button"
      className="flex min-h-18 w-full shrink-0 items-center gap-3 rounded-xl bg-surface p-4 text-left active:opacity-60"
      onClick={onTap}
    >
      {place ? (
        <AddressSummary address={place} />
      ) : (
        <>
          <Icon name={icon} size={22} colour="var(--main)" />
          <span className="flex-1 text-[15px]">{hint}</span>
        </>
      )}
      <Icon name="chevronRight" size={18} colour="var(--faint)" />
    </button>
  )
}
