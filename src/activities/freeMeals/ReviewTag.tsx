import { fade } from '#/ui/style/colours.ts'
import { needsReview } from './mealTexts.ts'

interface ReviewTagProps {
  planActivityType: string
  /** With a background in place of the outline. */
  filled?: boolean
}

/** Whether the user has to review the meal. */
export function ReviewTag({ planActivityType, filled }: ReviewTagProps) {
  const [text, colour] = needsReview(planActivityType) ? ['需要评价', '#ff9800'] : ['无需评价', '#4caf50']
  return (
    <span
      className={`shrink-0 rounded px-1 text-[11px] ${filled ? 'leading-5' : 'border leading-4.5'}`}
      style={{ color: colour, borderColor: colour, background: filled ? fade(colour, 0.12) : undefined }}
    >
      {text}
    </span>
  )
}
