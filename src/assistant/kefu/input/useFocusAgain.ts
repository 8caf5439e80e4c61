import { type RefObject, useLayoutEffect, useRef } from 'react'

/** A field that is disabled while somebody writes in it has the focus again afterwards. */
export function useFocusAgain(field: RefObject<HTMLTextAreaElement | null>, enabled: boolean) {
  const hadFocus = useRef(false)
  // Asked before the field is disabled: that takes the focus away in older web views.
  if (!enabled && field.current?.disabled === false)
    hadFocus.current = document.activeElement === field.current
  useLayoutEffect(() => {
    if (enabled && hadFocus.current) field.current?.focus()
  }, [field, enabled])
}
