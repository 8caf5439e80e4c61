import type { ReactNode } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'

/** A row of the form: a label and a field. */
export function FormRow({ label, children }: { label: string; children: ReactNode }) {
  return (
    <div className="flex min-h-13 items-center gap-3 border-line border-b py-1">
      <span className="w-[calc(64px*var(--letter-scale,1))] shrink-0">{label}</span>
      {children}
    </div>
  )
}

interface ChoiceRowProps {
  label: string
  /** The chosen value; without it the row shows the hint. */
  value: string | undefined
  hint: string
  onTap: () => unknown
}

/** A row of the form whose value is chosen from a sheet. */
export function ChoiceRow({ label, value, hint, onTap }: ChoiceRowProps) {
  return (
    <button
      type="button"
      className="flex min-h-13 w-full items-center gap-3 border-line border-b py-1 text-left active:opacity-60"
      onClick={onTap}
    >
      <span className="w-[calc(64px*var(--letter-scale,1))] shrink-0">{label}</span>
      <span className={`min-w-0 flex-1 text-right ${value ? '' : 'text-muted'}`}>{value || hint}</span>
      <Icon name="chevronRight" size={16} colour="var(--muted)" />
    </button>
  )
}
