import { signupState } from '../mealTexts.ts'

/** What has become of a sign-up. */
export function FreeMealStatusTag({ status }: { status: number | undefined }) {
  const [text, color] = signupState(status)
  return (
    <strong className="shrink-0 font-semibold text-xs" style={{ color }}>
      {text}
    </strong>
  )
}
