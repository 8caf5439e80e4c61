import { type RefObject, useLayoutEffect, useRef } from 'react'

/** A field that is disabled while somebody writes in it has the focus again afterwards. */
export function useFocusAgain(field: RefObject<HTMLElement | null>, enabled: boolean) {
  const hadFocus = useRef(false)
  useLayoutEffect(() => {
    if (!enabled) hadFocus.current = document.activeElement === field.current
    else if (hadFocus.current) field.current?.focus()
  }, [field, enabled])
}
