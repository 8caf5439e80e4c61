import { observer } from 'mobx-react-lite'
import { type ComponentType, useDeferredValue, useState } from 'react'
import { table } from '#/lib/table.ts'
import { PageBoundary } from '#/navigator/PageBoundary.tsx'
import { navigatorContext } from '#/navigator/stack.ts'
import { IndexTabContent } from '#/navigator/tabPlace.tsx'
import { tabRoute } from '#/navigator/tabRoute.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import { needsNewerVersion } from '#/store/template.ts'
import { PageNotice } from '#/ui/list/PageNotice.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BuildSplashContent } from '../start/BuildSplashContent.tsx'
import { AiTabBar } from './AiTabBar.tsx'
import { BuildPillTabBar } from './BuildPillTabBar.tsx'
import { ConvexTabBar, FixedConvexTabBar } from './ConvexTabBar.tsx'
import { DoubleBackToExit } from './DoubleBackToExit.tsx'
import { IndexPageState } from './IndexPageState.ts'
import { StandardTabBar } from './StandardTabBar.tsx'
import { type TabBarProps, tabBarColours } from './tabBar.ts'
import './index.css'

/** The kinds of bar by their code; all other codes stand for the convex bar. */
const tabBars: Record<string, ComponentType<TabBarProps>> = table({
  '0': FixedConvexTabBar,
  '6': BuildPillTabBar,
  '7': StandardTabBar,
  '8': AiTabBar,
})

/** The main page: the tabs that the server describes, or the start picture until they are known. */
export const IndexPage = observer(function IndexPage() {
  const state = usePageState((closed) => new IndexPageState(closed))
  const { tabBar, currentTab } = state
  // The bar answers a tap at once, even where the page behind it takes a moment to draw.
  const shownTab = useDeferredValue(currentTab)
  if (!tabBar) {
    return (
      <PageFrame backgroundColor="#ffffff" statusBarIconBrightness="dark">
        <BuildSplashContent sloganShown />
      </PageFrame>
    )
  }
  const TabBar = tabBars[tabBar.tabStyle] ?? ConvexTabBar
  return (
    <DoubleBackToExit>
      <div
        className="index-page"
        data-floating={TabBar === AiTabBar || undefined}
        style={tabBarColours(tabBar.style, isDarkTheme())}
      >
        <main className="tab-pages">
          {tabBar.items.map((item, index) => (
            <TabPage key={index} url={item.url} isShown={index === shownTab} />
          ))}
        </main>
        <TabBar items={tabBar.items} current={currentTab} onSelect={(index) => state.selectTab(index)} />
      </div>
    </DoubleBackToExit>
  )
})

/** Built when its tab is first opened, then kept with its state and scroll place. */
function TabPage({ url, isShown }: { url: string | undefined; isShown: boolean }) {
  const [page] = useState(() => tabPageForUrl(url))
  const [isOpened, setOpened] = useState(isShown)
  if (isShown && !isOpened) setOpened(true)
  return (
    <div className="tab-page" data-shown={isShown || undefined}>
      <IndexTabContent isShown={isShown}>
        <PageBoundary>{isOpened && page}</PageBoundary>
      </IndexTabContent>
    </div>
  )
}

function tabPageForUrl(url: string | undefined) {
  const { name, args } = tabRoute(url)
  return navigatorContext.generateRoute(name, args) ?? <UnknownPage />
}

/** For a tab whose page only a newer version has. */
function UnknownPage() {
  return (
    <PageFrame>
      <PageNotice message={needsNewerVersion} />
    </PageFrame>
  )
}
