/** The user need not be there to the pixel. */
const nearEnd = 50
const glideMillis = 200
/** How many milliseconds after the finger has gone its tap may still arrive. */
const tapComesWithin = 100

/**
 * Keeps a conversation at its end while that is in sight. Nothing moves further up, nor under a finger, which would
 * miss what it taps.
 */
export class ChatScroll {
  readonly #onEndInSight: (isInSight: boolean) => void
  #scroller: HTMLElement | null = null
  #isAtEnd = true
  #isHeld = false
  /** Whether the finger has found it at its end, or on the way there. */
  #goesToEnd = false
  #release: ReturnType<typeof setTimeout> | undefined

  /** The listener runs when the end comes into sight or leaves it. */
  constructor(onEndInSight: (isInSight: boolean) => void = () => {}) {
    this.#onEndInSight = onEndInSight
  }

  attach = (scroller: HTMLElement | null) => {
    this.#scroller = scroller
    this.letMove()
  }

  /** Call it whenever the list has scrolled. */
  look() {
    if (!this.#scroller || this.#isHeld) return
    // A scroller whose content is turned round counts from its end, downwards.
    const isNear = this.#scroller.scrollTop >= -nearEnd
    if (isNear === this.#isAtEnd) return
    this.#isAtEnd = isNear
    if (isNear) this.letMove()
    else this.keepStill()
    this.#onEndInSight(isNear)
  }

  hold() {
    if (!this.#scroller) return
    clearTimeout(this.#release)
    if (!this.#isHeld) this.#goesToEnd = this.isMoving
    this.#isHeld = true
    // At the very end the browser would hold nothing in its place.
    this.#scroller.scrollTop = Math.min(this.#scroller.scrollTop, -1)
    this.keepStill()
  }

  /** Call it when the finger has gone; it may have tapped something. */
  letGo() {
    if (!this.#isHeld) return
    this.#release = setTimeout(() => {
      this.#isHeld = false
      if (this.#goesToEnd) this.goToEnd()
      else this.look()
    }, tapComesWithin)
  }

  /** Call it when the finger scrolls. */
  follow() {
    this.#isHeld = false
    if (this.#isAtEnd) this.letMove()
  }

  /** Scrolls to the end. The browser's own smooth scrolling would stop at the next message. */
  goToEnd() {
    const scroller = this.#scroller
    if (!scroller) return
    const from = scroller.scrollTop
    const start = performance.now()
    const isInstant = matchMedia('(prefers-reduced-motion: reduce)').matches
    this.letMove()
    const move = (now: number) => {
      if (!this.isMoving) return
      const rest = isInstant ? 0 : Math.max(1 - (now - start) / glideMillis, 0)
      scroller.scrollTop = from * rest ** 2
      if (rest > 0) requestAnimationFrame(move)
      else this.look()
    }
    requestAnimationFrame(move)
  }

  /** The browser holds what is in sight while something changes below it. */
  private keepStill() {
    if (this.#scroller) this.#scroller.style.overflowAnchor = 'auto'
  }

  private letMove() {
    if (this.#scroller) this.#scroller.style.overflowAnchor = 'none'
  }

  private get isMoving() {
    return this.#scroller?.style.overflowAnchor === 'none'
  }
}
