import { type ReactNode, useDeferredValue } from 'react'

/** Leaves something out of the first frame of its page, so that the rest shows the sooner. */
export function AfterFirstFrame({ children }: { children: ReactNode }) {
  const isOver = useDeferredValue(true, false)
  return isOver && children
}
