import { memo } from 'react'

interface SuggestionPanelProps {
  /** Unfolds over the page as soon as there are words. */
  isOpen: boolean
  words: string[]
  onChosen: (word: string) => void
}

/** What the typed text may become. Further letters draw it anew only when they bring other words. */
export const SuggestionPanel = memo(function SuggestionPanel(props: SuggestionPanelProps) {
  const { isOpen, words, onChosen } = props
  const isShown = isOpen && words.length > 0
  return (
    <div
      inert={!isShown}
      className={`absolute inset-x-0 top-0 overflow-y-auto bg-surface transition-[height] duration-300 ease-(--ease-out-cubic) ${isShown ? 'h-full' : 'h-0'}`}
    >
      <ul className="pb-(--inset-bottom)">
        {words.map((word, index) => (
          <li key={index}>
            <button
              type="button"
              className="block min-h-11 w-full truncate px-4 text-left active:bg-fill"
              onClick={() => onChosen(word)}
            >
              {word}
            </button>
          </li>
        ))}
      </ul>
    </div>
  )
})
