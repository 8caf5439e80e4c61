import type { ReactNode } from 'react'

interface WordChipsProps {
  title: string
  words: string[]
  onChosen: (word: string) => void
  /** Stands at the end of the title's line. */
  children?: ReactNode
}

/** Words to choose with a tap, such as what to search for. */
export function WordChips({ title, words, onChosen, children }: WordChipsProps) {
  return (
    <section>
      <div className="flex h-7 items-center justify-between">
        <h2 className="font-semibold text-base">{title}</h2>
        {children}
      </div>
      <div className="mt-2.5 flex flex-wrap gap-2.5">
        {words.map((word, index) => (
          <button
            key={index}
            type="button"
            className="min-h-8 rounded-lg bg-surface px-3 text-[13px] active:opacity-60"
            onClick={() => onChosen(word)}
          >
            {shortened(word)}
          </button>
        ))}
      </div>
    </section>
  )
}

const longest = 16

function shortened(word: string) {
  const letters = [...word]
  return letters.length > longest ? `${letters.slice(0, longest).join('')}...` : word
}
