import { observer } from 'mobx-react-lite'
import { memo, type ReactNode, type RefCallback, useLayoutEffect, useReducer, useRef, useState } from 'react'
import { elasticStyle } from './ElasticListItem.tsx'
import { GridLayout } from './GridLayout.ts'
import { itemKey } from './itemKey.ts'
import { itemsWithin } from './masonry.ts'
import { useVisiblePart } from './useVisiblePart.ts'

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
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  const [layout] = useState(() => new GridLayout(redraw))
  layout.setItems(items, columns)
  useLayoutEffect(() => {
    if (grid.current) layout.settle(grid.current)
  })
  const { places } = layout
  const [from, to] = useVisiblePart(grid)
  const count = elastic ? placesAbove + items.length : 0
  return (
    <div ref={grid} className="relative" style={{ height: places.height }}>
      {itemsWithin(places, from, to).map((index) => (
        <Cell
          key={itemKey(items[index], index)}
          watch={layout.watch}
          index={index}
          item={items[index]}
          itemBuilder={props.itemBuilder as ItemBuilder<unknown>}
          top={places.tops[index] ?? 0}
          column={places.columns[index] ?? 0}
          columns={columns}
          spacing={spacing}
          position={placesAbove + index}
          count={count}
        />
      ))}
    </div>
  )
}

interface CellProps {
  watch: RefCallback<HTMLElement>
  index: number
  item: unknown
  itemBuilder: ItemBuilder<unknown>
  top: number
  column: number
  columns: number
  spacing: number
  position: number
  /** 0 when the items do not move apart. */
  count: number
}

const Cell = memo(function Cell(props: CellProps) {
  const { index, column, columns, spacing, position, count } = props
  return (
    <div
      ref={props.watch}
      data-index={index}
      className="absolute [contain:layout_style]"
      style={{
        top: props.top,
        insetInlineStart: `calc((100% + ${spacing}px) * ${column / columns})`,
        width: `calc((100% + ${spacing}px) / ${columns} - ${spacing}px)`,
        ...elasticStyle({ position, count, disabled: count === 0 }),
      }}
    >
      <ItemView index={index} item={props.item} itemBuilder={props.itemBuilder} />
    </div>
  )
})

/** Drawn anew only when something that the builder reads has changed, not while scrolling. */
const ItemView = observer(function ItemView(props: Pick<CellProps, 'index' | 'item' | 'itemBuilder'>) {
  return props.itemBuilder(props.index, props.item)
})
