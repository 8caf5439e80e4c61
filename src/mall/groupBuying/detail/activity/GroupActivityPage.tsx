/*
 * Shows the page of a group activity: goods, comments and description as sections, with a share
 * button and a bar to buy. One state object holds the sale and the comments, and the sections draw
 * from it. The first section is there from the start, while the bar and the others wait for the
 * goods. An activity that is over, or goods that don't exist, replace the whole page.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { RoundButton } from '#/ui/icons/RoundButton.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SectionPage } from '#/ui/page/SectionPage.tsx'
import { GonePage } from '../../../goods/GonePage.tsx'
import { BuildCommentsPreview } from '../../../goods/sections/BuildCommentsPreview.tsx'
import { BuildGoodsDetailText } from '../../../goods/sections/BuildGoodsDetailText.tsx'
import { GroupActivityState } from './GroupActivityState.ts'
import { GroupBuyBar } from './GroupBuyBar.tsx'
import { GroupGoodsSection } from './GroupGoodsSection.tsx'

/** Goods that cost less for a group: open one, or join one that waits for others. */
export const GroupActivityPage = observer(function GroupActivityPage({
  args,
}: {
  args: ArgumentsOf<'/mallGrouponDetailPage'>
}) {
  const state = usePageState((closed) => new GroupActivityState(args, closed))
  const { sale, comments } = state
  if (state.isOver) return <GonePage text="活动不存在或已结束" />
  // Undefined until the goods have loaded; null has already led to the page above.
  const goods = sale.goods.value
  // Entries without goods or description are falsy here and filtered out below, so only real
  // sections reach SectionPage.
  const sections = [
    { title: '商品', view: <GroupGoodsSection state={state} /> },
    goods && { title: '评价', view: <BuildCommentsPreview spuId={goods.id} comments={comments} /> },
    goods?.description && { title: '详情', view: <BuildGoodsDetailText html={goods.description} /> },
  ]
  return (
    <div className="h-full [--section-corner:12px] [--section-gap:12px]">
      <PageFrame bottomBar={goods && <GroupBuyBar sale={sale} />}>
        <SectionPage sections={sections.filter((section) => !!section)} onRefresh={() => sale.refresh()}>
          <div className="h-4" />
        </SectionPage>
        <RoundButton
          icon="share"
          label="分享"
          className="absolute top-[calc(var(--inset-top)+12px)] right-4 size-8"
          onTap={() => state.share()}
        />
      </PageFrame>
    </div>
  )
})
