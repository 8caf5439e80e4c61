import type { Swiper } from 'swiper'

/**
 * Whether content under the finger needs a drag to the right itself: it is scrolled away from its
 * start, is a slider with something before its present slide, an enlarged picture, or handles every
 * touch, as a drawing board does.
 */
export function takesSidewaysDrag(target: Element, page: Element): boolean {
  for (let element: Element | null = target; element && element !== page; element = element.parentElement) {
    const { swiper } = element as { swiper?: Swiper }
    const hasSlideBefore = swiper?.isHorizontal() && (swiper.params.loop || !swiper.isBeginning)
    if (element.scrollLeft > 0 || hasSlideBefore || getComputedStyle(element).touchAction === 'none')
      return true
  }
  return false
}
