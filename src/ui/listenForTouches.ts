type TouchType = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel'

/**
 * Listens for touches on an element. When a part of it is removed under the finger, such as a card of a list
 * that is refreshed, the browser sends the rest of the touch to that part only: so that is listened to as well.
 */
export function listenForTouches(
  element: HTMLElement,
  options: AddEventListenerOptions,
  listeners: Record<TouchType, (event: TouchEvent) => void>,
) {
  const types = Object.keys(listeners) as TouchType[]
  const onTouch = (event: Event) => listeners[event.type as TouchType](event as TouchEvent)
  const onDetachedTouch = (event: Event) => {
    if (!element.contains(event.target as Node)) onTouch(event)
  }
  for (const type of types) element.addEventListener(type, onTouch, options)
  element.addEventListener(
    'touchstart',
    ({ target }) => {
      for (const type of types) target?.addEventListener(type, onDetachedTouch, options)
    },
    options,
  )
}
