/*
 * Draws a search field inside a single button: hint and pill are mere pictures here, and a tap on
 * either runs `onTap`. The ticker's step is kept here and passed to `SearchHint`, which shows the
 * hot word it points at.
 */
import type { HotWord } from '#/services/platforms/SearchApi.ts'
import { useTicker } from '#/ui/ticker/useTicker.ts'
import { SearchBox } from './SearchBox.tsx'
import { SearchHint } from './SearchHint.tsx'
import { SearchPill } from './SearchPill.tsx'
import type { SearchLook } from './searchLook.ts'

interface SearchEntryBarProps {
  onTap: () => void
  hotWords?: HotWord[]
  look?: SearchLook
}

/** Looks like a search field, and is one button that leads to the search page. */
export function SearchEntryBar({ onTap, hotWords = [], look = {} }: SearchEntryBarProps) {
  // Without hot words `SearchHint` shows its placeholder, whatever the step.
  const step = useTicker(hotWords.length)
  return (
    <button
      type="button"
      aria-label="搜索"
      className="min-w-0 flex-1 text-left active:opacity-60"
      onClick={onTap}
    >
      <SearchBox look={look}>
        <div className="h-full min-w-0 flex-1">
          <SearchHint look={look} hotWords={hotWords} step={step} />
        </div>
        <div className="h-full p-[3px]">
          <SearchPill look={look} />
        </div>
      </SearchBox>
    </button>
  )
}
