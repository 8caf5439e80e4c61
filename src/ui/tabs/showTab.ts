/**
 * Brings a tab to the middle of its strip, or as near as the strip allows, and the indicator under its
 * label. 1.5 is half-way between the second and the third.
 */
export function showTab(strip: HTMLElement | null, position: number, behavior?: ScrollBehavior) {
  const tabs = strip?.querySelectorAll<HTMLElement>('[role=tab]')
  const from = placeOfLabel(tabs?.[Math.floor(position)])
  const to = placeOfLabel(tabs?.[Math.ceil(position)])
  if (!strip || !from || !to) return
  const between = (a: number, b: number) => a + (b - a) * (position % 1)
  const left = between(from.left, to.left)
  const width = between(from.width, to.width)
  const indicator = strip.querySelector<HTMLElement>('[data-indicator]')
  if (indicator) {
    indicator.style.width = `${width}px`
    indicator.style.transform = `translateX(${left}px)`
  }
  strip.scrollTo({ left: left + (width - strip.clientWidth) / 2, behavior })
}

function placeOfLabel(tab: HTMLElement | undefined) {
  const label = tab?.firstElementChild
  if (!(label instanceof HTMLElement)) return undefined
  return { left: (tab?.offsetLeft ?? 0) + label.offsetLeft, width: label.offsetWidth }
}
