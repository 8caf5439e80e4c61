/** The scroller that a view stands in. */
export function scrollerOf(view: HTMLElement | null): HTMLElement | null {
  return view?.closest<HTMLElement>('[data-scroller]') ?? null
}

/** How far the scroller has gone beyond the top of a view in it; negative while the top is in sight. */
export function scrolledBeyondTop(scroller: HTMLElement, view: HTMLElement | null): number {
  let top = 0
  for (let box = view; box && box !== scroller; box = box.offsetParent as HTMLElement | null)
    top += box.offsetTop
  return scroller.scrollTop - top
}
