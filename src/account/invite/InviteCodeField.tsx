/*
 * Puts a clearable input on a rounded surface; the caller keeps the text and has to pass each
 * change back as value.
 */
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'

interface InviteCodeFieldProps {
  value: string
  hint: string
  onChange: (text: string) => void
}

export function InviteCodeField(props: InviteCodeFieldProps) {
  // The longer hint fits a narrow screen too.
  return (
    <div className="flex shrink-0 rounded-xl bg-surface px-3 text-[min(14px,4.1vw)]">
      <BuildInputField {...props} height={48} clearable />
    </div>
  )
}
