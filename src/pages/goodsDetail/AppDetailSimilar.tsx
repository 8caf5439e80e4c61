import { SimilarGoods } from '#/rebate/goods/SimilarGoods.tsx'
import { useDetailPage } from './DetailPageContext.ts'

export function AppDetailSimilar() {
  return <SimilarGoods goods={useDetailPage().similar} />
}
