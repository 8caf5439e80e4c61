import { useEffect, useRef } from 'react'

/** For the one field that a page is about. The page still slides in, so nothing may scroll to the field. */
export function useFocusWhenOpened() {
  const ref = useRef<HTMLInputElement>(null)
  useEffect(() => ref.current?.focus({ preventScroll: true }), [])
  return ref
}
