import { makeObservable, observable } from 'mobx'
import { createContext, useContext } from 'react'
import { isFailure } from '#/net/PagedListController.ts'

export type RefreshStatus = 'idle' | 'canRefresh' | 'refreshing' | 'completed' | 'failed'

/** What a footer offers to the finger that pulls the end of the list up. */
export interface PullUp {
  /** Told whether letting go now would load. */
  arm(armed: boolean): void
  load(): void
}

export const headerHeight = 56
/** A list pulled at least so far refreshes or loads when the finger lets go. */
const triggerDistance = 64
const resultMillis = 600
const settle = 'transform 300ms cubic-bezier(0.215, 0.61, 0.355, 1)'

/**
 * Lets a scroller be pulled beyond its ends. The content follows the finger: the way is written
 * straight to the element, React only hears of a change of status.
 */
export class PullScroll {
  status: RefreshStatus = 'idle'
  onRefresh: (() => Promise<unknown>) | undefined
  pullUp: PullUp | undefined
  scroller: HTMLElement | null = null

  private content: HTMLElement | null = null
  /** How far the finger has gone beyond an end: positive at the top, negative at the bottom. */
  private travel = 0
  private finger: { x: number; y: number } | undefined
  private direction: 'unknown' | 'vertical' | 'horizontal' = 'unknown'

  constructor() {
    makeObservable(this, { status: observable })
  }

  /** A ref for the scroller. It holds a clipped box as high as the content, and in it the content. */
  attach = (scroller: HTMLElement) => {
    const life = new AbortController()
    const { signal } = life
    this.scroller = scroller
    this.content = scroller.querySelector(':scope > * > *')
    scroller.addEventListener('touchstart', (event) => this.touch(event), { passive: true, signal })
    scroller.addEventListener('touchmove', (event) => this.move(event), { passive: false, signal })
    scroller.addEventListener('touchend', () => this.release(), { signal })
    scroller.addEventListener('touchcancel', () => this.release(), { signal })
    return () => life.abort()
  }

  async refresh() {
    if (!this.onRefresh || this.isBusy) return
    this.status = 'refreshing'
    this.rest()
    let result: unknown
    try {
      result = await this.onRefresh()
    } catch (error) {
      console.error(error)
      result = -1
    }
    this.status = isFailure(result) ? 'failed' : 'completed'
    await new Promise((resolve) => setTimeout(resolve, resultMillis))
    this.status = 'idle'
    this.hideHeader()
  }

  private get isBusy() {
    return this.status !== 'idle' && this.status !== 'canRefresh'
  }

  /** Where the content stands when no finger holds it. */
  private get restingPlace() {
    return this.isBusy ? headerHeight : 0
  }

  private touch(event: TouchEvent) {
    const [finger] = event.touches
    if (!finger || event.touches.length > 1) return
    this.finger = { x: finger.clientX, y: finger.clientY }
    this.direction = 'unknown'
  }

  private move(event: TouchEvent) {
    const [finger] = event.touches
    if (!finger || !this.finger || !this.scroller || event.defaultPrevented) return
    const x = finger.clientX - this.finger.x
    const y = finger.clientY - this.finger.y
    if (this.direction === 'unknown') this.direction = Math.abs(x) > Math.abs(y) ? 'horizontal' : 'vertical'
    if (this.direction === 'horizontal') return
    this.finger = { x: finger.clientX, y: finger.clientY }
    const { scrollTop, scrollHeight, clientHeight } = this.scroller
    const before = this.travel
    if (before === 0) {
      const beyondTop = y > 0 && scrollTop <= 0
      const beyondBottom = y < 0 && scrollTop + clientHeight >= scrollHeight - 1
      if (!beyondTop && !beyondBottom) return
    }
    if (event.cancelable) event.preventDefault()
    this.travel = before + y
    if (before * this.travel < 0) this.travel = 0
    this.follow()
  }

  private follow() {
    const pulled = this.pulledDistance
    this.place(pulled, 'none')
    if (pulled >= 0 && !this.isBusy && this.onRefresh) {
      this.status = pulled >= triggerDistance ? 'canRefresh' : 'idle'
    }
    if (pulled <= 0) this.pullUp?.arm(-pulled >= triggerDistance)
  }

  private release() {
    this.finger = undefined
    if (this.travel === 0) return
    const pulled = this.pulledDistance
    this.travel = 0
    if (this.status === 'canRefresh') void this.refresh()
    else if (-pulled >= triggerDistance) this.pullUp?.load()
    this.rest()
  }

  /** The further the finger goes, the less the content follows. */
  private get pulledDistance() {
    const height = this.scroller?.clientHeight || 1
    const travel = Math.abs(this.travel)
    return Math.sign(this.travel) * height * (1 - 1 / ((travel * 0.55) / height + 1))
  }

  private rest() {
    this.place(0, settle)
  }

  /** Closes the header without moving what the user reads by now. */
  private hideHeader() {
    const { scroller } = this
    const scrolledAway = Math.min(scroller?.scrollTop ?? 0, headerHeight)
    if (scroller && scrolledAway > 0) {
      this.content?.style.setProperty('transition', 'none')
      this.content?.style.setProperty('transform', `translateY(${headerHeight - scrolledAway}px)`)
      scroller.scrollTop -= scrolledAway
    }
    if (this.travel === 0) this.rest()
  }

  private place(pulled: number, transition: string) {
    const style = this.content?.style
    if (!style) return
    const y = this.restingPlace + pulled
    style.transition = transition
    style.transform = y === 0 ? '' : `translateY(${y}px)`
    stretch(style, pulled)
  }
}

/** How much the items move apart; `ElasticListItem` reads it. */
function stretch(style: CSSStyleDeclaration, pulled: number) {
  const strength = (distance: number) => String(0.25 * Math.min(Math.max(distance / 500, 0), 1))
  style.setProperty('--stretch-top', pulled === 0 ? null : strength(pulled))
  style.setProperty('--stretch-bottom', pulled === 0 ? null : strength(-pulled))
}

export const PullScrollContext = createContext<PullScroll | null>(null)

/** The scroller that the calling view stands in, if it is one that can be pulled. */
export function usePullScroll(): PullScroll | null {
  return useContext(PullScrollContext)
}
