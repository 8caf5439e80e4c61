import { createContext, use } from 'react'
import type { MePageState } from './MePageState.ts'

/** For the components that only the user's own page has. */
export const MePageContext = createContext<MePageState | null>(null)

export function useMePage(): MePageState {
  const page = use(MePageContext)
  if (!page) throw new Error("This component stands outside the user's own page")
  return page
}
