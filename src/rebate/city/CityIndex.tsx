/*
 * Draws the grouped cities as one scrolling list with a letter bar laid over its right edge. A
 * letter from the bar is looked up among the groups, and the list scrolls to the section at the
 * same index.
 */
import { useRef } from 'react'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import type { CityGroup } from './groupCities.ts'
import { LetterBar } from './LetterBar.tsx'

interface CityIndexProps {
  groups: CityGroup[]
  onSelect: (name: string) => void
}

/** All cities under their letters, which a finger on the bar at the side leads to. */
export function CityIndex({ groups, onSelect }: CityIndexProps) {
  const list = useRef<HTMLDivElement>(null)
  const showLetter = (letter: string) => {
    // The sections are the list's only children and stand in the order of groups, so an index fits
    // both. A letter without a group gives -1, hence no element and no scrolling; of two groups
    // with the same tag the first is taken.
    const group = list.current?.children[groups.findIndex(({ tag }) => tag === letter)]
    // offsetTop counts from the nearest positioned ancestor, so the list must stay `relative`.
    if (group instanceof HTMLElement) list.current?.scrollTo({ top: group.offsetTop })
  }
  if (groups.length === 0) return <EmptyStateView message="暂无数据" />
  return (
    <div className="relative h-full">
      <div ref={list} className="relative h-full overflow-y-auto bg-surface pb-(--inset-bottom)">
        {groups.map(({ tag, names }, index) => (
          <section key={index}>
            <h3 className="sticky top-0 flex h-10 items-center bg-page pl-4 text-muted">
              {tag === '★' ? '★ 热门城市' : tag}
            </h3>
            {names.map((name) => (
              <button
                key={name}
                type="button"
                className="block min-h-11 w-full truncate pr-10 pl-4 text-left active:bg-fill"
                onClick={() => onSelect(name)}
              >
                {name}
              </button>
            ))}
          </section>
        ))}
      </div>
      <LetterBar onLetter={showLetter} />
    </div>
  )
}
