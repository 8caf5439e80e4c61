import { useEffect, useEffectEvent } from 'react'
import { useTabShown } from './TabShownContext.ts'

/** Loads once each time the page comes into sight. What the load redraws never causes the next one. */
export function useReloadWhenShown(reload: () => void) {
  const shown = useTabShown()
  const latestReload = useEffectEvent(reload)
  useEffect(() => {
    if (shown) latestReload()
  }, [shown])
}
