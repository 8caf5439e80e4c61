type TouchType = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel'

/**
 * Hears the touches on an element. When a part of it goes from the page under the finger, such as a card
 * of a list that is refreshed, the browser tells only that part how the touch goes on: it is heard there.
 */
export function hearTouches(
  element: HTMLElement,
  options: AddEventListenerOptions,
  listeners: Record<TouchType, (event: TouchEvent) => void>,
) {
  const types = Object.keys(listeners) as TouchType[]
  const hear = (event: Event) => listeners[event.type as TouchType](event as TouchEvent)
  const hearDetached = (event: Event) => {
    if (!element.contains(event.target as Node)) hear(event)
  }
  for (const type of types) element.addEventListener(type, hear, options)
  element.addEventListener(
    'touchstart',
    ({ target }) => {
      for (const type of types) target?.addEventListener(type, hearDetached, options)
    },
    options,
  )
}
