import { BuildInputField, type InputFieldProps } from './BuildInputField.tsx'

/** A large field on a line, for the one thing that a page asks for. */
export function LineField(props: InputFieldProps) {
  return (
    <div className="flex h-14 border-line border-b text-xl transition-colors **:placeholder:text-lg focus-within:border-main">
      <BuildInputField {...props} clearable />
    </div>
  )
}
