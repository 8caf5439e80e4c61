import { useLayoutEffect } from 'react'
import type { ServerTabItem } from '#/ui/tabs/BuildServerTabLabel.tsx'
import { ServerTabStrip } from '#/ui/tabs/ServerTabStrip.tsx'
import type { ListPlaces } from './ListPlaces.ts'

interface ListTabStripProps {
  items: ServerTabItem[]
  selected: number
  onSelect: (index: number) => void
  places: ListPlaces
}

/** The tabs of a page's goods lists. They stay at the top while the goods scroll. */
export function ListTabStrip({ places, ...strip }: ListTabStripProps) {
  const { items, selected } = strip
  useLayoutEffect(() => places.enter(selected), [places, selected])
  return (
    <div ref={places.strip} className="sticky top-0 z-10 bg-page">
      <ServerTabStrip {...strip} className={items.some(({ desc }) => desc) ? 'h-15' : 'h-12'} />
    </div>
  )
}
