import { observer } from 'mobx-react-lite'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { GoodsImageSwiper } from '#/ui/picture/GoodsImageSwiper.tsx'
import type { MallGoodsDetailPageState } from '../MallGoodsDetailPageState.ts'
import { BuildActivityPriceBlock } from './BuildActivityPriceBlock.tsx'
import { BuildDetailLoadingSkeleton } from './BuildDetailLoadingSkeleton.tsx'
import { BuildGroupHeadList } from './BuildGroupHeadList.tsx'
import { BuildPromotionRow } from './BuildPromotionRow.tsx'
import { BuildSeckillStockProgress } from './BuildSeckillStockProgress.tsx'
import { BuildSelectedSkuRow } from './BuildSelectedSkuRow.tsx'
import { BuildSkuPromotionBlock } from './BuildSkuPromotionBlock.tsx'
import { BuildTitleBlock } from './BuildTitleBlock.tsx'

export const GoodsSection = observer(function GoodsSection({ state }: { state: MallGoodsDetailPageState }) {
  return (
    <>
      <Gallery state={state} />
      <DataListView
        controller={state.goods}
        loadingView={<BuildDetailLoadingSkeleton name={state.seen.name} />}
        contentBuilder={() => (
          <>
            {state.mode && <BuildActivityPriceBlock state={state} />}
            <BuildSeckillStockProgress activity={state.activity.value} />
            <BuildSkuPromotionBlock offer={state.bestPromotion} />
            <BuildTitleBlock state={state} />
            <BuildPromotionRow state={state} />
            <BuildGroupHeadList state={state} />
            <BuildSelectedSkuRow state={state} />
          </>
        )}
      />
    </>
  )
})

const Gallery = observer(function Gallery({ state }: { state: MallGoodsDetailPageState }) {
  const { pictures } = state
  if (pictures.length > 0) return <GoodsImageSwiper urls={pictures} firstSeen={state.seen.picUrl} />
  return (
    <div className="grid aspect-square place-items-center bg-fill text-muted">
      {state.goods.value && '暂无图片'}
    </div>
  )
})
