/*
 * Hands the state of the surrounding goods page to its banner.
 */
import { DetailBanner } from '#/rebate/goods/sections/DetailBanner.tsx'
import { useDetailPage } from './DetailPageContext.ts'

export function AppDetailBanner() {
  return <DetailBanner state={useDetailPage()} />
}
