/*
 * Shows two tabs under one header: price protection for past purchases and alerts for goods not
 * yet bought. The page state owns both halves and the WeChat notice they share, while the pager
 * holds which tab is selected and which have been opened. A tab's first load is left to its own
 * view, and coming back to it reloads it from here.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BackArrow } from '#/ui/page/BackArrow.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { TabPages } from '#/ui/tabs/TabPages.tsx'
import { TabStrip } from '#/ui/tabs/TabStrip.tsx'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import { PriceMonitorTab } from './alerts/PriceMonitorTab.tsx'
import { PriceAlertPageState } from './PriceAlertPageState.ts'
import { PriceProtectTab } from './protection/PriceProtectTab.tsx'

/**
 * The order counts: index 0 is state.protection and 1 is state.alerts, here, in open and in the
 * pages below.
 */
const titles = ['一键价保', '价格监控']

/** Prices that the server watches for the user, after a purchase and before one. */
export const PriceAlertPage = observer(function PriceAlertPage({
  args,
}: {
  args: ArgumentsOf<'/priceAlertPage'>
}) {
  const { showArrowBack = true, tabIndex } = args
  const state = usePageState((closed) => new PriceAlertPageState(closed))
  // Only 1 leads to the alerts. A missing or different tabIndex opens price protection.
  const pager = useTabPager(tabIndex === 1 ? 1 : 0)

  function open(index: number) {
    const half = index === 0 ? state.protection : state.alerts
    // A tab opened for the first time loads through its own effect, so a reload here would ask
    // twice. A tap on the selected tab reloads nothing. This has to come before select, while
    // pager.selected is still the tab being left.
    if (index !== pager.selected && pager.opened.has(index)) state.reload(half)
    pager.select(index)
  }

  return (
    <PageFrame
      topBar={
        <header className="shrink-0 pt-(--inset-top)">
          <div className="relative flex h-14 items-center justify-center">
            <div className="absolute left-1">{showArrowBack && <BackArrow />}</div>
            <TabStrip
              {...pager.stripProps}
              onSelect={open}
              labels={titles.map((title) => <span key={title}>{title}</span>)}
              className="h-11 text-base"
              tabClass="px-3 text-muted aria-selected:font-bold aria-selected:text-text"
            />
          </div>
        </header>
      }
    >
      <div className="flex h-full flex-col">
        <TabPages
          pager={pager}
          pages={[
            <PriceProtectTab key="protection" state={state.protection} notice={state.notice} />,
            <PriceMonitorTab key="alerts" state={state.alerts} notice={state.notice} />,
          ]}
        />
      </div>
    </PageFrame>
  )
})
