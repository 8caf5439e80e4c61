import { observer } from 'mobx-react-lite'
import { FloatingPlatformIcon } from '#/actions/platforms/FloatingPlatformIcon.tsx'
import { AfterFirstFrame } from '#/ui/AfterFirstFrame.tsx'
import { lateView } from '#/ui/lateView.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SectionPage } from '#/ui/page/SectionPage.tsx'
import { BuildDetailBuyBar } from './BuildDetailBuyBar.tsx'
import { BuildDetailCouponCard } from './BuildDetailCouponCard.tsx'
import { BuildDetailInfoRows } from './BuildDetailInfoRows.tsx'
import { BuildDetailPriceBlock } from './BuildDetailPriceBlock.tsx'
import { BuildDetailShopBlock } from './BuildDetailShopBlock.tsx'
import { DetailBanner } from './DetailBanner.tsx'
import { DetailImageBlock } from './DetailImageBlock.tsx'
import type { DetailPageState } from './DetailPageState.ts'
import { detailPlatforms } from './detailPlatforms.ts'
import { detailShops } from './detailShops.ts'
import { SimilarGoods } from './SimilarGoods.tsx'

/** Its chart takes code that no card of a list has brought along. */
const PriceTrendCard = lateView(
  async () => (await import('#/rebate/prices/trend/PriceTrendCard.tsx')).PriceTrendCard,
)

/** Goods of an outside platform: what they are and cost, who sells them, and the ways to the shop. */
export const DetailPage = observer(function DetailPage({ state }: { state: DetailPageState }) {
  const { goods, platform, findSimilar } = state
  const { accent } = detailPlatforms[platform]
  const pictures = goods.details ?? []
  const sections = [
    { title: '商品', view: <GoodsSection state={state} /> },
    pictures.length > 0 && {
      title: '详情',
      view: (
        <div className="mt-2 bg-surface p-4">
          <DetailImageBlock pictures={pictures} accent={accent} />
        </div>
      ),
    },
    state.isLoaded && findSimilar && { title: '同款', view: <SimilarGoods goods={state.similar} /> },
  ]
  return (
    <PageFrame
      bottomBar={<AfterFirstFrame>{!state.isGone && <BuildDetailBuyBar state={state} />}</AfterFirstFrame>}
    >
      <SectionPage
        sections={sections.filter((section) => section !== false && section !== undefined)}
        accent={accent}
        onRefresh={() => state.detail.refresh()}
      />
      <AfterFirstFrame>
        <FloatingPlatformIcon monitor={state.shop.authorisation} />
      </AfterFirstFrame>
    </PageFrame>
  )
})

const GoodsSection = observer(function GoodsSection({ state }: { state: DetailPageState }) {
  const { goods, detail, isGone } = state
  return (
    <>
      {!isGone && (
        <>
          <DetailBanner state={state} />
          {goods.title && <BuildDetailPriceBlock goods={goods} />}
        </>
      )}
      <AfterFirstFrame>
        <DataListView
          controller={detail}
          contentBuilder={() => (isGone ? <GoodsAreGone /> : <DetailParts state={state} />)}
        />
      </AfterFirstFrame>
    </>
  )
})

function GoodsAreGone() {
  return (
    <div className="grid h-[70vh] place-items-center">
      <EmptyStateView message="商品已下架" />
    </div>
  )
}

/** What only the detail tells. */
const DetailParts = observer(function DetailParts({ state }: { state: DetailPageState }) {
  const { goods, platform } = state
  const { sellingPointOf } = detailPlatforms[platform]
  const { pricedGoods } = state
  return (
    <div className="space-y-2">
      <div className="space-y-4 bg-surface px-4 pb-4">
        <BuildDetailCouponCard goods={goods} onTap={() => state.shop.buy()} />
        <BuildDetailInfoRows goods={goods} sellingPoint={sellingPointOf?.(goods)} />
      </div>
      {pricedGoods && <PriceTrendCard {...pricedGoods} />}
      {goods.desc && (
        <div className="bg-surface p-4">
          <h2 className="mb-1.5 font-semibold text-main">真折扣</h2>
          <p className="wrap-anywhere">{goods.desc}</p>
        </div>
      )}
      <div className="bg-surface p-4 empty:hidden">
        <BuildDetailShopBlock shop={detailShops[platform]} goods={goods}>
          {goods.sellerId && (
            <button
              type="button"
              className="finger-sized shrink-0 text-main text-xs active:opacity-60"
              onClick={() => state.shop.openShop()}
            >
              全部店铺优惠&gt;
            </button>
          )}
        </BuildDetailShopBlock>
      </div>
    </div>
  )
})
