import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { ComponentBoundary } from '../ComponentBoundary.tsx'
import { EmptyPage } from '../EmptyPage.tsx'
import { FloatingViews } from '../FloatingViews.tsx'
import { ConfiguredGoodsList } from '../goods/ConfiguredGoodsList.tsx'
import { ServerComponent } from '../ServerComponent.tsx'
import { PageRefresh } from '../useComponentData.ts'
import { MeBackground } from './MeBackground.tsx'
import { MePageContext } from './MePageContext.ts'
import { MePageState } from './MePageState.ts'
import { MePullHeader } from './MePullHeader.tsx'

/** "我的": the user, what is theirs, and ways to all of it, as the server lays it out. */
export const MePage = observer(function MePage() {
  const state = usePageState((closed) => new MePageState(closed))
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
                <ServerComponent key={index} component={component} views={page.views} />
              ))}
            </div>
            <ComponentBoundary>
              {goods && <ConfiguredGoodsList state={page} settings={goods} />}
            </ComponentBoundary>
            <div className="h-3" />
          </PullRefreshWrapper>
          <FloatingViews {...layout} />
        </PageRefresh>
      </MePageContext>
    </PageFrame>
  )
})
