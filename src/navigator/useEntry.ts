import { createContext, useContext, useEffect, useRef } from 'react'
import type { Entry } from './Entry.ts'
import type { ArgumentsOf, RouteName } from './routes.ts'
import { navigatorContext, replaceEntry } from './stack.ts'
import { useTabShown } from './tabPlace.tsx'

export const EntryContext = createContext<Entry | null>(null)

/** The entry of the stack that shows the calling view. */
export function useEntry(): Entry {
  const entry = useContext(EntryContext)
  if (!entry) throw new Error('This view is shown outside the navigator')
  return entry
}

/** Closes the entry of the calling view and nothing else, whatever lies on it by then. */
export function useClose(): (result?: unknown) => void {
  const entry = useEntry()
  return (result) => navigatorContext.close(entry, result)
}

/** Puts another page in the place of the calling view's. */
export type Replace = <Name extends RouteName>(name: Name, args?: ArgumentsOf<Name>) => void

export function useReplace(): Replace {
  const entry = useEntry()
  return (name, args) => replaceEntry(entry, name, args)
}

/**
 * Handles the back key while the calling view is on top and its tab in sight. Answering true keeps the page open.
 */
export function useBackHandler(handler: () => boolean) {
  const entry = useEntry()
  const isShown = useTabShown()
  const newest = useRef(handler)
  newest.current = () => isShown && handler()
  useEffect(() => entry.onBack(() => newest.current()), [entry])
}
