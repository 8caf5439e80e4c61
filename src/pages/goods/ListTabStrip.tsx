import { useRef } from 'react'
import { BuildServerTabLabel, type ServerTabItem } from '#/ui/tabs/BuildServerTabLabel.tsx'
import { useKeptPlaces } from './useKeptPlaces.ts'

interface ListTabStripProps {
  items: ServerTabItem[]
  selected: number
  onSelect: (index: number) => void
}

/** From so many tabs on the strip scrolls; fewer share its width. */
const scrollingTabs = 6

/** The tabs of a page's goods lists. They stay at the top while the goods scroll. */
export function ListTabStrip({ items, selected, onSelect }: ListTabStripProps) {
  const strip = useRef<HTMLDivElement>(null)
  const keepPlace = useKeptPlaces(strip, selected)
  const shared = items.length < scrollingTabs
  return (
    <div ref={strip} role="tablist" className="sticky top-0 z-10 flex overflow-x-auto bg-page">
      {items.map((item, index) => (
        <button
          key={index}
          type="button"
          role="tab"
          aria-selected={index === selected}
          className={`px-3 ${item.desc ? 'h-15' : 'h-12'} ${shared ? 'min-w-0 flex-1' : 'shrink-0'}`}
          onClick={() => {
            keepPlace()
            onSelect(index)
          }}
        >
          <BuildServerTabLabel item={item} selected={index === selected} />
        </button>
      ))}
    </div>
  )
}
