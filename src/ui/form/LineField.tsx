import { BuildInputField, type InputFieldProps } from './BuildInputField.tsx'

/** A large field on a line, for the one thing that a page asks for. A hint of twenty characters fits every screen. */
export function LineField(props: InputFieldProps) {
  return (
    <div className="flex h-14 shrink-0 border-line border-b text-xl transition-colors **:placeholder:text-[min(18px,4.5vw/var(--letter-scale,1))] focus-within:border-main">
      <BuildInputField {...props} clearable />
    </div>
  )
}
