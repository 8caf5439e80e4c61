import { useVirtualizer } from '@tanstack/react-virtual'
import { observer } from 'mobx-react-lite'
import { type ReactNode, type Ref, useCallback, useRef } from 'react'
import { elasticStyle } from './ElasticListItem.tsx'
import { useTopInScroller } from './useTopInScroller.ts'

export type ItemBuilder<Item> = (index: number, item: Item) => ReactNode

interface ItemGridProps<Item> {
  items: readonly Item[]
  itemBuilder: ItemBuilder<Item>
  columns?: number
  /** Between the columns. */
  spacing?: number
  /** Whether the items move apart when the list is pulled beyond an end. */
  elastic: boolean
  /** How many views above the grid move with them. */
  placesAbove?: number
}

/**
 * The items of a list in columns; each goes to the column that ends highest. Only those on screen and
 * a few around them are in the page.
 */
export function ItemGrid<Item>(props: ItemGridProps<Item>) {
  const { items, columns = 1, spacing = 0, placesAbove = 0, elastic } = props
  const grid = useRef<HTMLDivElement>(null)
  const virtualizer = useVirtualizer<HTMLElement, HTMLDivElement>({
    count: items.length,
    getScrollElement: () => grid.current?.closest<HTMLElement>('[data-scroller]') ?? null,
    estimateSize: () => 240,
    getItemKey: useCallback((index: number) => itemKey(items[index], index), [items]),
    lanes: columns,
    laneAssignmentMode: 'measured',
    scrollMargin: useTopInScroller(grid),
    overscan: 4,
    directDomUpdates: true,
  })
  const { containerRef } = virtualizer
  const attach = useCallback(
    (element: HTMLDivElement | null) => {
      grid.current = element
      containerRef(element)
    },
    [containerRef],
  )
  return (
    <div ref={attach} className="relative">
      {virtualizer.getVirtualItems().map(({ key, index, lane }) => (
        <Cell
          key={String(key)}
          measure={virtualizer.measureElement}
          index={index}
          item={items[index] as Item}
          itemBuilder={props.itemBuilder as ItemBuilder<unknown>}
          left={`calc((100% + ${spacing}px) * ${lane / columns})`}
          width={`calc((100% + ${spacing}px) / ${columns} - ${spacing}px)`}
          position={placesAbove + index}
          count={elastic ? placesAbove + items.length : 0}
        />
      ))}
    </div>
  )
}

interface CellProps {
  measure: Ref<HTMLDivElement>
  index: number
  item: unknown
  itemBuilder: ItemBuilder<unknown>
  left: string
  width: string
  position: number
  count: number
}

/** Drawn anew only when its item or something that the builder reads has changed, not while scrolling. */
const Cell = observer(function Cell(props: CellProps) {
  const { index, position, count } = props
  return (
    <div
      ref={props.measure}
      data-index={index}
      className="absolute top-0 [contain:layout_style]"
      style={{
        insetInlineStart: props.left,
        width: props.width,
        ...elasticStyle({ position, count, disabled: count === 0 }),
      }}
    >
      {props.itemBuilder(index, props.item)}
    </div>
  )
})

const keys = new WeakMap<object, string>()
let lastKey = 0

/** An object keeps its key, so a card keeps its state and height when items around it come and go. */
function itemKey(item: unknown, index: number): string | number {
  if (typeof item !== 'object' || item === null) return index
  let key = keys.get(item)
  if (!key) {
    key = `item ${++lastKey}`
    keys.set(item, key)
  }
  return key
}
