import { memo } from 'react'
import { AnimatedPositioned } from '#/ui/style/AnimatedPositioned.tsx'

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
    <AnimatedPositioned list={[0, isShown ? 0 : window.innerHeight, 0, 0]}>
      <div inert={!isShown} className="h-full overflow-y-auto bg-surface">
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
    </AnimatedPositioned>
  )
})
