import { createRef } from 'react'

/**
 * Lists that share one scroller, under a strip of tabs that stays at its top: a list that is shown again
 * comes back to its place, a new one begins under the strip. While the strip is not at the top yet,
 * nothing moves.
 */
export class ListPlaces {
  readonly strip = createRef<HTMLDivElement>()
  readonly #places = new Map<number, number>()
  #isPinned = false

  leave(list: number) {
    const { scroller, start } = this.measure()
    if (!scroller) return
    this.#places.set(list, scroller.scrollTop)
    this.#isPinned = scroller.scrollTop >= start - 1
  }

  /** Comes before the list itself looks where it is scrolled to. */
  enter(list: number) {
    const { scroller, start } = this.measure()
    if (scroller && this.#isPinned) scroller.scrollTop = Math.max(this.#places.get(list) ?? 0, start)
  }

  /** The strip would stand at `start` if it did not stick: just below the view before it. */
  private measure() {
    const strip = this.strip.current
    const above = strip?.previousElementSibling as HTMLElement | null | undefined
    return {
      scroller: strip?.closest('[data-scroller]'),
      start: above ? above.offsetTop + above.offsetHeight : 0,
    }
  }
}
