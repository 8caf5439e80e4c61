import { BuildInputField, type InputFieldProps } from '#/ui/form/BuildInputField.tsx'

/** For a name of up to eight characters. */
export function NameField(props: InputFieldProps) {
  return (
    <div className="flex h-12 rounded-lg border border-line px-3 text-base focus-within:border-main">
      <BuildInputField {...props} maxLength={8} autoComplete="off" clearable />
    </div>
  )
}
