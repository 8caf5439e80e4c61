import { observer } from 'mobx-react-lite'
import { AfterFirstFrame } from '#/rebate/goods/AfterFirstFrame.tsx'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { StateNotice } from '#/ui/list/StateNotice.tsx'
import type { DetailPageState } from '../DetailPageState.ts'
import { BuildDetailPriceBlock } from './BuildDetailPriceBlock.tsx'
import { DetailBanner } from './DetailBanner.tsx'
import { DetailParts } from './DetailParts.tsx'

/** Centres the notices that take the place of goods. */
const middle = 'grid h-[70vh] content-center'

/** The goods themselves: first what the tapped card already showed, below it the detail, or that it is loading or failed. */
export const GoodsSection = observer(function GoodsSection({ state }: { state: DetailPageState }) {
  const { goods, detail, isGone } = state
  if (isGone) {
    return (
      <div className={middle}>
        <StateNotice message="商品已下架" />
      </div>
    )
  }
  return (
    <div className={goods.title ? undefined : middle}>
      {goods.title && (
        <>
          <DetailBanner state={state} />
          <BuildDetailPriceBlock goods={goods} />
        </>
      )}
      <AfterFirstFrame>
        <DataListView
          controller={detail}
          loadingView={
            <div className="h-32">
              <LoadingOverlay />
            </div>
          }
          contentBuilder={() => <DetailParts state={state} />}
        />
      </AfterFirstFrame>
    </div>
  )
})
