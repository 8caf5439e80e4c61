import { makeObservable, observable } from 'mobx'
import { createContext, useContext } from 'react'
import { listenForTouches } from '../listenForTouches.ts'
import { retryFailedPictures } from '../picture/watchPictures.ts'
import { pulledDistance, travelFor } from './rubberBand.ts'
import { scrollerOf } from './scroller.ts'

type RefreshStatus = 'idle' | 'canRefresh' | 'refreshing' | 'completed' | 'failed'

/** What the foot of a list offers to the finger that pulls the end up. */
interface PullUp {
  /** Runs when it changes whether letting go would load. */
  arm(armed: boolean): void
  load(): void
}

/** A list pulled at least so far refreshes or loads when the finger lets go. */
const triggerDistance = 64
const resultMillis = 600
const settleMillis = 300

/**
 * Lets a scroller be pulled beyond its ends. The content follows the finger: its place is written
 * straight to the element, React only gets the changes of status.
 */
export class PullScroll {
  status: RefreshStatus = 'idle'
  lastRefresh = new Date()
  onRefresh: (() => Promise<unknown>) | undefined
  pullUp: PullUp | undefined
  scroller: HTMLElement | null = null

  #content: HTMLElement | null = null
  /** How much of the header stays in sight while the list refreshes. */
  #openHeader = 0
  /** How far the finger has gone beyond an end: positive at the top, negative at the bottom. */
  #travel = 0
  #finger: { x: number; y: number } | undefined
  #isVertical: boolean | undefined

  constructor() {
    makeObservable(this, { status: observable })
  }

  /** A ref for the scroller. It holds a clipped box as high as the content, and in it the content, headed by what a pull uncovers. */
  attach = (scroller: HTMLElement) => {
    const life = new AbortController()
    const options = { passive: true, signal: life.signal }
    this.scroller = scroller
    this.#content = scroller.querySelector(':scope > * > *')
    listenForTouches(scroller, options, {
      touchstart: (event) => this.touch(event),
      touchmove: (event) => this.move(event),
      touchend: () => this.release(),
      touchcancel: () => this.release(),
    })
    return () => life.abort()
  }

  private async refresh(onRefresh: () => Promise<unknown>) {
    this.status = 'refreshing'
    this.#openHeader = this.#content?.firstElementChild?.clientHeight ?? 0
    retryFailedPictures()
    const result = await onRefresh().catch((error: unknown) => {
      console.error(error)
      return false
    })
    this.status = result === false ? 'failed' : 'completed'
    if (this.status === 'completed') this.lastRefresh = new Date()
    await pause(resultMillis)
    this.closeHeader()
    await pause(settleMillis)
    this.status = 'idle'
  }

  private touch(event: TouchEvent) {
    const [finger] = event.touches
    if (!finger || !this.#content || event.touches.length > 1) return
    this.#finger = { x: finger.clientX, y: finger.clientY }
    this.#isVertical = undefined
    // A finger may catch the content on its way back.
    const offset = new DOMMatrix(getComputedStyle(this.#content).transform).m42 - this.#openHeader
    if (Math.abs(offset) < 1) return
    this.#travel = travelFor(offset, this.height)
    this.follow()
  }

  private move(event: TouchEvent) {
    const [finger] = event.touches
    if (!finger || !this.#finger || event.defaultPrevented) return
    const x = finger.clientX - this.#finger.x
    const y = finger.clientY - this.#finger.y
    const isFirst = this.#isVertical === undefined
    this.#isVertical ??= Math.abs(y) >= Math.abs(x)
    if (!this.#isVertical) return
    this.#finger = { x: finger.clientX, y: finger.clientY }
    // The browser reports a finger only once it has moved a bit: the content would jump there.
    if (isFirst) return
    if (this.#travel === 0 && !this.isAtEnd(y)) return
    const travel = this.#travel + y
    this.#travel = this.#travel * travel < 0 ? 0 : travel
    this.follow()
  }

  /** A scroller around this one may still have a way to go. */
  private isAtEnd(movement: number) {
    for (let scroller = this.scroller; scroller; scroller = scrollerOf(scroller.parentElement)) {
      const { scrollTop, scrollHeight, clientHeight } = scroller
      const isAtEnd = movement > 0 ? scrollTop <= 0 : scrollTop + clientHeight >= scrollHeight - 1
      if (!isAtEnd) return false
    }
    return true
  }

  private follow() {
    const pulled = pulledDistance(this.#travel, this.height)
    // Else the browser would scroll as well when the finger turns round.
    if (this.scroller) this.scroller.style.overflowY = pulled === 0 ? '' : 'hidden'
    this.place(pulled, 'none')
    if (this.status === 'idle' || this.status === 'canRefresh') {
      this.status = this.onRefresh && pulled >= triggerDistance ? 'canRefresh' : 'idle'
    }
    if (pulled <= 0) this.pullUp?.arm(pulled <= -triggerDistance)
  }

  private release() {
    this.#finger = undefined
    if (this.#travel === 0) return
    const pulled = pulledDistance(this.#travel, this.height)
    this.#travel = 0
    this.scroller?.style.removeProperty('overflow-y')
    if (this.status === 'canRefresh' && this.onRefresh) void this.refresh(this.onRefresh)
    if (pulled <= -triggerDistance) this.pullUp?.load()
    this.settle()
  }

  /** Closes the header without moving what the user reads by now. */
  private closeHeader() {
    const openHeader = this.#openHeader
    const pulled = openHeader + pulledDistance(this.#travel, this.height)
    this.#openHeader = 0
    if (!this.scroller || !this.#content) return
    if (this.#travel !== 0) {
      // The content stays where the finger holds it.
      this.#travel = travelFor(pulled, this.height)
      this.follow()
      return
    }
    const scrolledAway = Math.min(this.scroller.scrollTop, openHeader)
    if (scrolledAway > 0) {
      this.place(openHeader - scrolledAway, 'none')
      this.scroller.scrollTop -= scrolledAway
    }
    this.settle()
  }

  private get height() {
    return this.scroller?.clientHeight || 1
  }

  private settle() {
    this.place(0, `transform ${settleMillis}ms var(--ease-out-cubic)`)
  }

  private place(pulled: number, transition: string) {
    if (!this.#content) return
    const { style } = this.#content
    const offset = this.#openHeader + pulled
    style.transition = transition
    style.transform = offset === 0 ? '' : `translateY(${offset}px)`
    // How much the items move apart: see `ElasticListItem`.
    const stretch = (distance: number) => String(0.25 * Math.min(Math.max(distance / 500, 0), 1))
    style.setProperty('--stretch-top', pulled === 0 ? null : stretch(pulled))
    style.setProperty('--stretch-bottom', pulled === 0 ? null : stretch(-pulled))
  }
}

function pause(milliseconds: number) {
  return new Promise((resolve) => setTimeout(resolve, milliseconds))
}

export const PullScrollContext = createContext<PullScroll | null>(null)

/** The scroller that the calling view stands in, if it is one that can be pulled. */
export function usePullScroll(): PullScroll | null {
  return useContext(PullScrollContext)
}
