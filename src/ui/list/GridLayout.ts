import { flushSync } from 'react-dom'
import { type Places, placeInColumns } from './masonry.ts'
import { scrolledBeyondTop, scrollerOf } from './scroller.ts'

/** Stands for the height of an item as long as none has been drawn. */
const likelyHeight = 240
/** The browser reports the same height with more or fewer decimals. */
const smallestChange = 0.01

/**
 * Knows the heights of the items that have been drawn, and so where all of them stand. Items above
 * the part in sight may change their height: what the user looks at keeps its place.
 */
export class GridLayout {
  places: Places = placeInColumns(new Float64Array(), 1)

  readonly #redraw: () => void
  #items: readonly unknown[] = []
  #columns = 1
  readonly #measured = new Map<unknown, number>()
  #shift = 0
  readonly #sizes = new ResizeObserver((entries) => {
    flushSync(() => this.note(entries.map((entry) => [entry.target, entry.borderBoxSize[0]?.blockSize ?? 0])))
  })

  constructor(redraw: () => void) {
    this.#redraw = redraw
  }

  setItems(items: readonly unknown[], columns: number) {
    if (items === this.#items && columns === this.#columns) return
    if (columns !== this.#columns) this.#measured.clear()
    this.#items = items
    this.#columns = columns
    this.places = placeInColumns(this.knownHeights(), columns)
  }

  /** A ref for the element of an item, whose index stands in `data-index`. */
  watch = (element: HTMLElement | null) => {
    if (!element) return
    // Not at once: it may come while other sizes are being reported.
    const frame = requestAnimationFrame(() => this.#sizes.observe(element))
    return () => {
      cancelAnimationFrame(frame)
      this.#sizes.unobserve(element)
    }
  }

  /** Measures what has just been drawn for the first time, before it is seen. */
  settle(grid: HTMLElement) {
    const scroller = scrollerOf(grid)
    if (this.#shift && scroller) scroller.scrollTop += this.#shift
    this.#shift = 0
    const fresh = [...grid.children].filter((element) => !this.#measured.has(this.#items[indexOf(element)]))
    this.note(fresh.map((element) => [element, Number.parseFloat(getComputedStyle(element).height)]))
  }

  private note(sizes: [element: Element, height: number][]) {
    const isFirst = this.#measured.size === 0
    const { heights } = this.places
    let changed = false
    for (const [element, height] of sizes) {
      const index = indexOf(element)
      // A hidden list has no heights.
      if (!element.clientWidth || index >= heights.length) continue
      const isSame = Math.abs(height - (heights[index] ?? 0)) < smallestChange
      if (isSame && this.#measured.has(this.#items[index])) continue
      this.#measured.set(this.#items[index], height)
      heights[index] = height
      changed ||= !isSame
    }
    const grid = sizes[0]?.[0].parentElement
    if (changed && grid) this.place(grid, isFirst ? this.knownHeights() : heights)
  }

  /** What has not been drawn yet counts as high as the rest is on average. */
  private knownHeights() {
    const known = [...this.#measured.values()]
    const average = known.length ? known.reduce((sum, height) => sum + height) / known.length : likelyHeight
    return Float64Array.from(this.#items, (item) => this.#measured.get(item) ?? average)
  }

  private place(grid: HTMLElement, heights: Float64Array) {
    const scroller = scrollerOf(grid)
    const beyond = scroller ? scrolledBeyondTop(scroller, grid) : 0
    const before = this.places
    const first =
      beyond > 0 ? before.tops.findIndex((top, index) => top + (before.heights[index] ?? 0) > beyond) : 0
    this.places = placeInColumns(heights, this.#columns)
    this.#shift += (this.places.tops[first] ?? 0) - (before.tops[first] ?? 0)
    this.#redraw()
  }
}

function indexOf(element: Element) {
  return Number((element as HTMLElement).dataset.index)
}
