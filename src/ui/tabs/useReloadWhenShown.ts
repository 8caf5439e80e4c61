import { use, useEffect, useEffectEvent } from 'react'
import { PageShownContext } from './PageShownContext.ts'
import { useTabShown } from './TabShownContext.ts'

/** Loads once each time the page comes into sight. What the load redraws never causes the next one. */
export function useReloadWhenShown(reload: () => void) {
  const isTabShown = useTabShown()
  const shown = use(PageShownContext) && isTabShown
  const latestReload = useEffectEvent(reload)
  useEffect(() => {
    if (shown) latestReload()
  }, [shown])
}
