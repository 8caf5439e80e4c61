import { Haptics, ImpactStyle } from '@capacitor/haptics'
import { type ReactNode, useEffect, useRef } from 'react'
import type { Swiper } from 'swiper'
import type { Entry } from '#/navigator/Entry.ts'
import { goBack, navigatorContext } from '#/navigator/stack.ts'
import { followFinger } from '#/ui/followFinger.ts'

const edgeWidth = 60
const triggerDistance = 50

/** Lets every page of the stack be dragged away from its left edge. It counts as the back key. */
export function EdgeSwipeBack({ children }: { children: ReactNode }) {
  const frame = useRef<HTMLDivElement>(null)
  useEffect(() => (frame.current ? listen(frame.current) : undefined), [])
  // The browser would take other drags to the side for its own way back.
  return (
    <div ref={frame} className="h-full touch-pan-y">
      {children}
    </div>
  )
}

function listen(frame: HTMLElement) {
  /** The page under the finger, until it has closed or been let go. */
  let dragged: DraggedPage | undefined
  const letGo = () => {
    dragged?.letGo()
    dragged = undefined
  }
  return followFinger(frame, 'right', {
    accepts(target, x) {
      const page = target.closest<HTMLElement>('.navigator-layer')
      const entry = navigatorContext.top
      const startsAtEdge = x - frame.getBoundingClientRect().left < edgeWidth
      if (!page || !entry || !startsAtEdge || navigatorContext.open.length < 2) return false
      if (takesSidewaysDrag(target, page)) return false
      dragged = new DraggedPage(entry, page)
      return true
    },
    move(distance) {
      if (!dragged) return
      // Something has opened over it meanwhile, or it has closed.
      if (!dragged.isOnTop) return letGo()
      if (distance <= triggerDistance) return dragged.moveTo(distance)
      void Haptics.impact({ style: ImpactStyle.Medium }).catch(() => {})
      goBack()
      letGo()
    },
    end: letGo,
  })
}

class DraggedPage {
  readonly #entry: Entry
  readonly #page: HTMLElement

  constructor(entry: Entry, page: HTMLElement) {
    this.#entry = entry
    this.#page = page
  }

  get isOnTop() {
    return navigatorContext.top === this.#entry
  }

  moveTo(distance: number) {
    if (this.#entry.seeThrough) return
    // What lies below comes into sight.
    this.#entry.arrived = false
    Object.assign(this.#page.style, { transform: `translateX(${distance}px)`, transition: 'none' })
  }

  /** From where it is, the page moves out when it has closed, else back into its place. */
  async letGo() {
    Object.assign(this.#page.style, { transform: '', transition: '' })
    await Promise.allSettled(this.#page.getAnimations().map((move) => move.finished))
    this.#entry.arrived = true
  }
}

/**
 * Whether content under the finger needs a drag to the right itself: it is scrolled away from its
 * start, is a slider with something before its present slide, an enlarged picture, or handles every
 * touch, as a drawing board does.
 */
function takesSidewaysDrag(target: Element, page: Element): boolean {
  for (let element: Element | null = target; element && element !== page; element = element.parentElement) {
    const { swiper } = element as { swiper?: Swiper }
    const hasSlideBefore = swiper?.isHorizontal() && (swiper.params.loop || !swiper.isBeginning)
    if (element.scrollLeft > 0 || hasSlideBefore || getComputedStyle(element).touchAction === 'none')
      return true
  }
  return false
}
