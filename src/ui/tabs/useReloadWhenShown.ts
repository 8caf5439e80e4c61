import { useEffect, useEffectEvent } from 'react'
import { useTabShown } from '#/navigator/tabPlace.tsx'

/** Loads a page's state once each time the page comes into sight. What the load redraws never causes the next one. */
export function useReloadWhenShown<State>(state: State, reload: (state: State) => unknown) {
  const shown = useTabShown()
  const latestReload = useEffectEvent(reload)
  useEffect(() => {
    if (shown) void latestReload(state)
  }, [shown, state])
}
