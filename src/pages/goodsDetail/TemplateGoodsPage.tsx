/*
 * Shows goods in a layout of the operator's, with two states side by side: one for the goods,
 * handed in, and one for the layout, made here. The components of the layout reach the goods
 * through the context, while the buy bar, the platform icon and the price chip get them directly.
 */
import { observer } from 'mobx-react-lite'
import { FloatingPlatformIcon } from '#/actions/platforms/FloatingPlatformIcon.tsx'
import { usePageState } from '#/navigator/usePageState.ts'
import { BuildDetailBuyBar } from '#/rebate/goods/BuildDetailBuyBar.tsx'
import { DetailPage } from '#/rebate/goods/DetailPage.tsx'
import type { DetailPageState } from '#/rebate/goods/DetailPageState.ts'
import { PriceAlertChip } from '#/rebate/prices/alerts/PriceAlertChip.tsx'
import { contentService } from '#/services/ContentService.ts'
import type { PageProperty } from '#/store/template.ts'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { DirPage } from '../DirPage.tsx'
import { DirPageState } from '../DirPageState.ts'
import { DetailPageContext } from './DetailPageContext.ts'
import { detailComponentViews } from './detailComponents.ts'

interface TemplateGoodsPageProps {
  goods: DetailPageState
  /** The operator's page that shows them, by its id, or its settings where they are known. */
  detailId: number
  /**
   * Left out when the layout is known by its id alone.
   */
  pageProperty?: PageProperty
}

/** Goods as the operator lays them out. Until that layout has come, and without it, they show as usual. */
export const TemplateGoodsPage = observer(function TemplateGoodsPage(props: TemplateGoodsPageProps) {
  const { goods, detailId, pageProperty } = props
  const page = usePageState(
    (closed) =>
      new DirPageState(closed, {
        loadProperty: () => contentService.fetchDiyPage(null, detailId),
        pageProperty: () => pageProperty,
        views: detailComponentViews,
        // A pull on the page refreshes the goods as well.
        onRefresh: () => goods.detail.refresh(),
      }),
  )
  // A layout with an empty body counts as none. Both views share the same goods state, so the
  // goods needn't be loaded anew when the layout takes over.
  if (!page.layout?.body.length) return <DetailPage state={goods} />
  const { status, failure } = goods.detail
  // Rows of 34 and 52 put the platform icon 86 pixels from the top, just below the header; without
  // rows it is 0.
  const headerHeight = page.layout.headerRows.reduce((sum, { height }) => sum + height, 0)
  // The context has to enclose the whole page, as useDetailPage throws without it. The price chip
  // appears just where the layout has no buy bar.
  return (
    <DetailPageContext value={goods}>
      <DirPage
        state={page}
        showBack
        bottomBar={
          <>
            {status === 'failed' && <EmptyStateView message={failure} onTap={() => goods.detail.retry()} />}
            {page.layout.hasBuyBar && <BuildDetailBuyBar state={goods} />}
          </>
        }
      >
        <div className="absolute inset-x-0" style={{ top: headerHeight }}>
          <FloatingPlatformIcon monitor={goods.actions.authorisation} />
        </div>
        {goods.pricedGoods && !page.layout.hasBuyBar && (
          <PriceAlertChip goods={goods.pricedGoods} className="absolute right-3 bottom-5 shadow-lg" />
        )}
      </DirPage>
    </DetailPageContext>
  )
})
