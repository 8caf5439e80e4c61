import { createContext, use } from 'react'

/** Whether the bottom tab around a page is the one in sight; nothing for a page outside of the tabs. */
export const TabShownContext = createContext<boolean | undefined>(undefined)

export function useStandsInTab(): boolean {
  return use(TabShownContext) !== undefined
}

/** False for a page in a tab that is not in sight. */
export function useTabShown(): boolean {
  return use(TabShownContext) ?? true
}
