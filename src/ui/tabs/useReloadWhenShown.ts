import { use, useEffect, useEffectEvent } from 'react'
import { useTabShown } from '#/navigator/TabShownContext.ts'
import { PageShownContext } from './PageShownContext.ts'

/** Loads a page's state once each time the page comes into sight. What the load redraws never causes the next one. */
export function useReloadWhenShown<State>(state: State, reload: (state: State) => unknown) {
  const isTabShown = useTabShown()
  const shown = use(PageShownContext) && isTabShown
  const latestReload = useEffectEvent(reload)
  useEffect(() => {
    if (shown) void latestReload(state)
  }, [shown, state])
}
