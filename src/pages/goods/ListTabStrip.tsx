import { useLayoutEffect } from 'react'
import { BuildServerTabLabel, type ServerTabItem } from '#/ui/tabs/BuildServerTabLabel.tsx'
import type { KeptPlaces } from './KeptPlaces.ts'

interface ListTabStripProps {
  items: ServerTabItem[]
  selected: number
  onSelect: (index: number) => void
  places: KeptPlaces
}

/** From so many tabs on the strip scrolls; fewer share its width. */
const scrollingTabs = 6

/** The tabs of a page's goods lists. They stay at the top while the goods scroll. */
export function ListTabStrip({ items, selected, onSelect, places }: ListTabStripProps) {
  const shared = items.length < scrollingTabs
  useLayoutEffect(() => {
    places.enter(selected)
    bringToMiddle(places.strip.current, selected)
  }, [places, selected])
  return (
    <div ref={places.strip} role="tablist" className="sticky top-0 z-10 flex overflow-x-auto bg-page">
      {items.map((item, index) => (
        <button
          key={index}
          type="button"
          role="tab"
          aria-selected={index === selected}
          className={`${item.desc ? 'h-15' : 'h-12'} ${shared ? 'min-w-0 flex-1 px-1' : 'shrink-0 px-3'}`}
          onClick={() => onSelect(index)}
        >
          <BuildServerTabLabel item={item} selected={index === selected} />
        </button>
      ))}
    </div>
  )
}

function bringToMiddle(strip: HTMLElement | null, index: number) {
  const tab = strip?.children[index]
  if (!strip || !(tab instanceof HTMLElement)) return
  strip.scrollTo({ left: tab.offsetLeft + (tab.offsetWidth - strip.clientWidth) / 2, behavior: 'smooth' })
}
