/*
 * Builds the page of one article from its page state: sections to scroll through, a banner for an
 * activity and the bar for buying. What is shown grows with the data: until the goods have loaded,
 * there is just the first section, without banner or bottom bar. Goods that the server reports as
 * gone replace the whole page with a notice.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SectionPage } from '#/ui/page/SectionPage.tsx'
import { BuildDetailBottomBar } from './buy/BuildDetailBottomBar.tsx'
import { GonePage } from './GonePage.tsx'
import { MallGoodsDetailPageState } from './MallGoodsDetailPageState.ts'
import { BuildActivityBanner } from './sections/BuildActivityBanner.tsx'
import { BuildCommentsPreview } from './sections/BuildCommentsPreview.tsx'
import { BuildGoodsDetailText } from './sections/BuildGoodsDetailText.tsx'
import { MallGoodsSection } from './sections/MallGoodsSection.tsx'

/** Goods of the mall: what they are and cost, what others say of them, and the way to buy them. */
export const MallGoodsDetailPage = observer(function MallGoodsDetailPage({
  args,
}: {
  args: ArgumentsOf<'/mallGoodsDetailPage'>
}) {
  const state = usePageState((closed) => new MallGoodsDetailPageState(closed, args))
  if (state.isGone) return <GonePage text="商品不存在或已下架" />
  // Undefined until the goods have loaded; all the conditions below hang on it.
  const goods = state.sale.goods.value
  // A condition that fails leaves undefined or an empty string in the list, which the filter drops
  // before the sections are passed on. Goods without a description thus have no details section.
  const sections = [
    { title: '商品', view: <MallGoodsSection state={state} /> },
    goods && { title: '评价', view: <BuildCommentsPreview spuId={state.id} comments={state.comments} /> },
    goods?.description && { title: '详情', view: <BuildGoodsDetailText html={goods.description} /> },
  ]
  return (
    <PageFrame bottomBar={goods && <BuildDetailBottomBar state={state} />}>
      <SectionPage sections={sections.filter((section) => !!section)} onRefresh={() => state.refresh()}>
        <div className="h-2.5" />
        {goods && <BuildActivityBanner sale={state.sale} />}
      </SectionPage>
    </PageFrame>
  )
})
