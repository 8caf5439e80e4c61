/*
 * Puts the gallery above the parts of the goods page that wait for the goods to load. The page
 * state supplies the sale to the parts, and its preview gives a picture and a name to show in the
 * meantime. Once the goods are there, the skeleton gives way to the cards.
 */
import { observer } from 'mobx-react-lite'
import { DataListView } from '#/ui/list/DataListView.tsx'
import type { MallGoodsDetailPageState } from '../MallGoodsDetailPageState.ts'
import { BuildActivityPriceBlock } from './BuildActivityPriceBlock.tsx'
import { BuildDetailLoadingSkeleton } from './BuildDetailLoadingSkeleton.tsx'
import { BuildGroupHeadList } from './BuildGroupHeadList.tsx'
import { BuildPromotionRow } from './BuildPromotionRow.tsx'
import { BuildSeckillStockProgress } from './BuildSeckillStockProgress.tsx'
import { BuildSelectedSkuRow } from './BuildSelectedSkuRow.tsx'
import { BuildSkuPromotionBlock } from './BuildSkuPromotionBlock.tsx'
import { BuildTitleBlock } from './BuildTitleBlock.tsx'
import { GoodsGallery } from './GoodsGallery.tsx'

/**
 * The gallery gets the sale and not a list of pictures, as it picks them from the goods itself.
 * The activity price appears only in a sale with a mode; the stock progress and the promotion are
 * placed without a check, because they return null when they have nothing to show.
 */
export const MallGoodsSection = observer(function GoodsSection({
  state,
}: {
  state: MallGoodsDetailPageState
}) {
  return (
    <>
      <GoodsGallery sale={state.sale} firstSeen={state.preview.picUrl} />
      <DataListView
        controller={state.sale.goods}
        loadingView={<BuildDetailLoadingSkeleton name={state.preview.name} />}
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
