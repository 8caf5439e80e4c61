/*
 * Lets the user give a score by tapping one of five stars. Each star is an icon under an invisible
 * radio input, so keyboard and screen reader treat the row as radio buttons. The score belongs to
 * the caller: a tap only reports the new number through onChange.
 */
import { useId } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'
import { starColour } from './BuildStars.tsx'

interface RatingRowProps {
  label: string
  /** From 1 to 5. */
  score: number
  onChange: (score: number) => void
}

/** Stars to tap, and what so many of them mean. */
export function RatingRow({ label, score, onChange }: RatingRowProps) {
  // Radio inputs of the same name form one group, so two rows on a page need different names.
  const name = useId()
  const verdict = verdictOf(score)
  return (
    <div role="radiogroup" aria-label={label} className="flex h-9 items-center">
      <span className="w-17.5 shrink-0 font-semibold text-[13px]">{label}</span>
      {[1, 2, 3, 4, 5].map((star) => (
        <label key={star} className="relative flex h-full items-center pr-2 active:opacity-60">
          <input
            type="radio"
            name={name}
            aria-label={`${star}星`}
            className="absolute inset-0 opacity-0"
            checked={star === score}
            onChange={() => onChange(star)}
          />
          <Icon name="starFilled" size={22} colour={starColour(star <= score)} />
        </label>
      ))}
      <span className={`ml-1 text-[11px] ${verdict.colour}`}>{verdict.text}</span>
    </div>
  )
}

/**
 * Scores of 4 and 5 count as good, 3 as middling, 2 and 1 as poor.
 */
function verdictOf(score: number) {
  if (score >= 4) return { text: '好评', colour: 'text-success' }
  return score === 3 ? { text: '中评', colour: 'text-muted' } : { text: '差评', colour: 'text-danger' }
}
