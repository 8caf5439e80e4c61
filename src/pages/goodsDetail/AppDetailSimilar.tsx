/*
 * Shows the similar goods that the surrounding page state holds.
 */
import { SimilarGoods } from '#/rebate/goods/sections/SimilarGoods.tsx'
import { useDetailPage } from './DetailPageContext.ts'

export function AppDetailSimilar() {
  return <SimilarGoods goods={useDetailPage().similar} />
}
