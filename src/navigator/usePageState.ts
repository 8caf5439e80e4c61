import { useEffect, useState } from 'react'

interface PageState {
  /** Runs once the page is on screen. */
  start?(): void
}

/**
 * Makes the state object of a page and keeps it as long as the page is open. The signal that it is
 * given aborts when the page closes: timers and listeners hang on it, and what runs on after an
 * await asks it first.
 */
export function usePageState<State extends object>(create: (closed: AbortSignal) => State): State {
  const [life, setLife] = useState(() => begin(create))
  useEffect(() => {
    if (life.end.signal.aborted) {
      // Only the development server gets here: it runs the effects of a changed file again.
      setLife(begin(create))
      return
    }
    const { state }: { state: PageState } = life
    state.start?.()
    return () => life.end.abort()
  }, [life])
  return life.state
}

function begin<State>(create: (closed: AbortSignal) => State) {
  const end = new AbortController()
  return { end, state: create(end.signal) }
}
