/*
 * Draws a numbered question as a button, with its answer in a panel that unfolds below. Each card
 * keeps its own isOpen, so several can be open at once. That flag sets aria-expanded on the button
 * and inert on the panel, and the styles follow these two attributes, so changing either also
 * changes the look.
 */
import { useId, useState } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'

interface HelpEntryCardProps {
  number: number
  question: string
  answer: string
}

/** A question that unfolds to show its answer. */
export function HelpEntryCard({ number, question, answer }: HelpEntryCardProps) {
  const [isOpen, setOpen] = useState(false)
  // Ties the button to its own answer among many cards. The folded answer stays in the document,
  // where inert keeps it out of reach of focus and screen readers.
  const answerId = useId()
  return (
    <li className="overflow-hidden rounded-xl bg-surface">
      <button
        type="button"
        aria-expanded={isOpen}
        aria-controls={answerId}
        className="group flex w-full items-center px-4 py-3.5 text-left font-medium aria-expanded:text-main"
        onClick={() => setOpen(!isOpen)}
      >
        <span className="mr-2.5 grid size-5.5 shrink-0 place-items-center rounded-md bg-fill font-semibold text-[11px] text-muted group-aria-expanded:bg-main group-aria-expanded:text-on-main">
          {number}
        </span>
        <span className="min-w-0 flex-1">{question}</span>
        <Icon
          name="chevronDown"
          size={18}
          className="ml-2 shrink-0 text-muted transition-transform duration-200 group-aria-expanded:rotate-180"
        />
      </button>
      <div
        id={answerId}
        inert={!isOpen}
        className="grid grid-rows-[0fr] opacity-0 transition-[grid-template-rows,opacity] duration-250 ease-(--ease-out-cubic) not-inert:grid-rows-[1fr] not-inert:opacity-100"
      >
        <div className="overflow-hidden pr-4 pl-12">
          <p className="select-text whitespace-pre-wrap border-line border-t pt-2.5 pb-4 text-muted text-xs leading-[1.6] [tab-size:2]">
            {answer}
          </p>
        </div>
      </div>
    </li>
  )
}
