/*
 * Shows one of the goods that cost points, with a bottom button that leads to the order. The id
 * from the route goes to the page state, which loads the detail, and the layout follows from what
 * came: with a detail text the pictures get a tab of their own, otherwise they follow the single
 * section. A tap on the button goes to the state, which sees to login and asks the server before
 * it opens the order page.
 */
import { observer } from 'mobx-react-lite'
import { isNotBlank } from '#/lib/texts.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { DetailImageBlock } from '#/rebate/goods/sections/DetailImageBlock.tsx'
import type { PointsGoodsDetail } from '#/services/mall/PointsMallApi.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SectionPage } from '#/ui/page/SectionPage.tsx'
import { GoodsImageSwiper } from '#/ui/picture/GoodsImageSwiper.tsx'
import { PointsMallDetailPageState } from './PointsMallDetailPageState.ts'

/** Goods that are had for points, and the way to them. */
export const PointsMallDetailPage = observer(function PointsMallDetailPage({
  args,
}: {
  args: ArgumentsOf<'/pointsMallDetail'>
}) {
  const state = usePageState(() => new PointsMallDetailPageState(args.id))
  const { detail } = state
  // As long as there is no detail, both are undefined: the button is disabled, there are no
  // pictures and there is no second tab.
  const { storeInfo, detailPics } = detail.value ?? {}
  // A missing storeInfo and an empty list both give null, so no empty card is drawn.
  const pictures = storeInfo?.sliderImage.length ? (
    <div className="m-2.5 rounded-xl bg-surface p-4">
      <DetailImageBlock pictures={storeInfo.sliderImage} isExpanded />
    </div>
  ) : null
  // Decides where the pictures go, in the tab 详情 or below the section as children, so that they
  // are not drawn twice.
  const hasTab = isNotBlank(detailPics)
  // Without goods, the list view stands in a grid of 70vh that centres its message. With goods
  // that class is dropped, and they start at the top.
  return (
    <PageFrame
      bottomButton={
        <BottomSafeButton
          label="立即兑换"
          icon="swap"
          enabled={storeInfo !== undefined}
          onTap={() => state.exchangePointsGoods()}
        />
      }
    >
      <SectionPage
        sections={[
          {
            title: '商品',
            view: (
              <div className={storeInfo ? undefined : 'grid h-[70vh] content-center'}>
                <DataListView
                  controller={detail}
                  emptyText="商品已下架"
                  contentBuilder={(found) => <PointsGoodsSection goods={found.storeInfo} />}
                />
              </div>
            ),
          },
          ...(hasTab ? [{ title: '详情', view: pictures }] : []),
        ]}
        onRefresh={() => detail.refresh()}
      >
        {!hasTab && pictures}
      </SectionPage>
    </PageFrame>
  )
})

function PointsGoodsSection({ goods }: { goods: PointsGoodsDetail['storeInfo'] }) {
  const { image, storeName, price, otPrice, sales } = goods
  // Filtering turns an empty image into an empty list instead of a slide without an address.
  // Missing sales read 0.
  return (
    <>
      <GoodsImageSwiper urls={[image].filter(Boolean)} />
      <div className="m-2.5 space-y-2 rounded-xl bg-surface p-4 text-muted text-xs">
        <p className="flex flex-wrap items-baseline gap-x-2">
          <span className="font-semibold text-base text-danger">
            积分<span className="ml-0.5 text-2xl">{price}</span>
          </span>
          {otPrice && <s>原价 ¥{otPrice}</s>}
        </p>
        <p>
          已兑<span className="text-danger">{sales || 0}</span>件
        </p>
        <h1 className="wrap-anywhere line-clamp-2 font-semibold text-lg text-text/75">{storeName}</h1>
      </div>
    </>
  )
}
