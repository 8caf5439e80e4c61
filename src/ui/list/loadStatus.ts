import { createContext, useContext } from 'react'

export type LoadStatus = 'idle' | 'canLoad' | 'loading' | 'failed'

export const LoadStatusContext = createContext<LoadStatus>('idle')

/** What the end of the surrounding list is doing about its next page. */
export function useLoadStatus(): LoadStatus {
  return useContext(LoadStatusContext)
}
