import { needsReview } from './mealTexts.ts'

interface ReviewTagProps {
  planActivityType: string
  /** On a ground of its own, in place of an outline. */
  filled?: boolean
}

/** Whether the user has to review the meal. */
export function ReviewTag({ planActivityType, filled }: ReviewTagProps) {
  const [text, colour, ground] = needsReview(planActivityType)
    ? ['需要评价', '#ff9800', '#fff3e0']
    : ['无需评价', '#4caf50', '#e8f5e9']
  return (
    <span
      className="shrink-0 rounded border px-1 text-[11px] leading-4.5"
      style={{
        color: colour,
        borderColor: filled ? ground : colour,
        background: filled ? ground : undefined,
      }}
    >
      {text}
    </span>
  )
}
