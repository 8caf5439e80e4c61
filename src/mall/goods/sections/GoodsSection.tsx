/*
 * Puts together the upper part of the goods page: the pictures, and below them the price, title,
 * promotions, groups and chosen specification. The goods drive the list view, which shows a
 * skeleton until they are there. The parts share one sale, so a choice made in one reaches the
 * others.
 */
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

/**
 * The gallery stands outside the list view, so pictures can show while the goods still load. Most
 * parts decide for themselves whether they have something to show; the activity price is the one
 * held back here, since its list view would otherwise show a loading or empty view without any
 * activity.
 */
export const GoodsSection = observer(function GoodsSection({ state }: { state: MallGoodsDetailPageState }) {
  return (
    <>
      <Gallery state={state} />
      <DataListView
        controller={state.sale.goods}
        loadingView={<BuildDetailLoadingSkeleton name={state.seen.name} />}
        contentBuilder={() => (
          <>
            {state.sale.mode && <BuildActivityPriceBlock sale={state.sale} />}
            <BuildSeckillStockProgress activity={state.sale.activity.value} />
            <BuildSkuPromotionBlock offer={state.sale.bestPromotion} />
            <BuildTitleBlock sale={state.sale} />
            <BuildPromotionRow state={state} />
            <BuildGroupHeadList sale={state.sale} />
            <BuildSelectedSkuRow sale={state.sale} />
          </>
        )}
      />
    </>
  )
})

/**
 * Without pictures a square keeps their place. It says 暂无图片 only once the goods have loaded, as
 * before that pictures may still come.
 */
const Gallery = observer(function Gallery({ state }: { state: MallGoodsDetailPageState }) {
  const { pictures } = state
  if (pictures.length > 0) return <GoodsImageSwiper urls={pictures} firstSeen={state.seen.picUrl} />
  return (
    <div className="grid aspect-square place-items-center bg-fill text-muted">
      {state.sale.goods.value && '暂无图片'}
    </div>
  )
})
