import { createContext, use } from 'react'
import type { DetailPageState } from '#/rebate/goods/DetailPageState.ts'

/** For the components that only a page of goods has. */
export const DetailPageContext = createContext<DetailPageState | null>(null)

export function useDetailPage(): DetailPageState {
  const page = use(DetailPageContext)
  if (!page) throw new Error('This component stands outside a page of goods')
  return page
}
