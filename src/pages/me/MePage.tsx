import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { itemKey } from '#/ui/list/itemKey.ts'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { usePullScroll } from '#/ui/list/PullScroll.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { useReturnIntoSight } from '#/ui/useReturnIntoSight.ts'
import { ComponentBoundary } from '../ComponentBoundary.tsx'
import { EmptyPage } from '../EmptyPage.tsx'
import { FloatingViews } from '../FloatingViews.tsx'
import { ConfiguredGoodsList } from '../goods/ConfiguredGoodsList.tsx'
import { ServerComponent } from '../ServerComponent.tsx'
import { PageRefresh } from '../useComponentData.ts'
import { MePageContext } from './MePageContext.ts'
import { MePageState } from './MePageState.ts'

/** "我的": the user, what is theirs, and ways to all of it, as the server lays it out. */
export const MePage = observer(function MePage() {
  const state = usePageState((closed) => new MePageState(closed))
  useReturnIntoSight(() => state.reloadUserData())
  const { page } = state
  const { layout } = page
  if (!layout || page.emptiness) return <EmptyPage state={page} />
  // There is one list here: of several with tabs it is the first.
  const goods = layout.goodsList ?? layout.goodsTabs[0]?.settings
  const { marginLeft, marginRight } = (goods?.itemStyle.listStyle ?? {}) as ComponentStyle
  return (
    <PageFrame>
      <MePageContext value={state}>
        <PageRefresh value={page.pageLoad}>
          <PullRefreshWrapper onRefresh={() => page.reloadGoodsList()} header={<MePullHeader />}>
            <MeBackground />
            <div style={{ paddingLeft: toDoubleOr(marginLeft), paddingRight: toDoubleOr(marginRight) }}>
              {layout.body.map((component, index) => (
                <ServerComponent key={itemKey(component, index)} component={component} views={page.views} />
              ))}
            </div>
            <ComponentBoundary>
              {goods && <ConfiguredGoodsList state={page} settings={goods} emptyView={null} />}
            </ComponentBoundary>
            <div className="h-3" />
          </PullRefreshWrapper>
          <FloatingViews {...layout} />
        </PageRefresh>
      </MePageContext>
    </PageFrame>
  )
})

/** What lies under and over the page as it scrolls: a glow at its upper end, and the background of the status bar. */
function MeBackground() {
  return (
    <>
      <StatusBarStrip />
      {/* Reaches far enough up to be there when the page is pulled down. */}
      <div className="absolute inset-x-0 -top-100 -z-10 h-170 bg-linear-to-b from-60% from-glow to-page" />
    </>
  )
}

/** Comes in with the first bit of the way, so that nothing shows through between the clock and the battery. */
function StatusBarStrip() {
  return (
    <div className="sticky top-0 z-10 hidden h-0 supports-[animation-timeline:scroll()]:block">
      <div className="h-(--inset-top) animate-[fade-in_linear_both] bg-page/75 backdrop-blur-lg [animation-range:0_80px] [animation-timeline:scroll()]" />
    </div>
  )
}

/** The page begins behind the status bar: the header comes out below it, and only while the page is pulled. */
const MePullHeader = observer(function MePullHeader() {
  const isIdle = usePullScroll()?.status === 'idle'
  return (
    <div
      className="translate-y-(--inset-top)"
      style={{ opacity: isIdle ? 'calc(var(--stretch-top, 0) * 1000)' : undefined }}
    >
      <ClassicPullHeader failText="刷新失败" />
    </div>
  )
})
