import { createContext, use, useEffect, useEffectEvent } from 'react'

/** Whether the bottom tab around a page is the one in sight; a page outside of the tabs always is. */
export const TabShownContext = createContext(true)

/** Loads once each time the page comes into sight. What the load redraws never causes the next one. */
export function useReloadWhenShown(reload: () => void) {
  const shown = use(TabShownContext)
  const latestReload = useEffectEvent(reload)
  useEffect(() => {
    if (shown) latestReload()
  }, [shown])
}
