/*
 * Lays out a label of fixed width, scaled with the letter size, before a bordered input. The hint
 * is empty unless the caller gives one, because the caller's properties are spread after it.
 */
import { BuildInputField, type InputFieldProps } from '#/ui/form/BuildInputField.tsx'
import { FieldRow } from '#/ui/form/FieldRow.tsx'

/** A field with its name before it, among others that line up. */
export function CardFormField({
  label,
  ...field
}: Omit<InputFieldProps, 'hint'> & { label: string; hint?: string }) {
  return (
    <FieldRow className="gap-3 text-base">
      <span className="w-[calc(68px*var(--letter-scale,1))] shrink-0 text-muted">{label}</span>
      <div className="flex h-10 min-w-0 flex-1 rounded-t border border-line bg-surface px-4 transition-colors focus-within:border-main">
        <BuildInputField hint="" label={label} {...field} />
      </div>
    </FieldRow>
  )
}
