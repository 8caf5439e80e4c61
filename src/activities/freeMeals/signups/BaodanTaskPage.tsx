/*
 * Lists the user's sign-ups in tabs, one for each status and one for all. Each tab has its own
 * controller and loads by itself, so a change made in one reaches another only when that one
 * reloads. The notice with the rules is shared between them.
 */
import { type ReactNode, useState } from 'react'
import { usePageState } from '#/navigator/usePageState.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { baodanService, signupStatus } from '#/services/activities/BaodanService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { useReloadWithUser } from '#/ui/list/useReloadWithUser.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'
import { BuildFreeMealTaskRow } from './BuildFreeMealTaskRow.tsx'

/**
 * The first tab has no status, so its request goes out without one and isn't narrowed down.
 */
const tabs = [
  { title: '全部订单' },
  { title: '已报名', status: signupStatus.open },
  { title: '已下单', status: signupStatus.ordered },
  { title: '已取消', status: signupStatus.cancelled },
  { title: '已完成', status: signupStatus.done },
]

/** The meals for which the user has signed up. */
export function BaodanTaskPage() {
  // Held by the page and not by a tab, so closing the rules in one tab removes them from the
  // others too. They are back when the page is opened anew.
  const [hasRules, showRules] = useState(true)
  const rules = hasRules && <Rules onClose={() => showRules(false)} />
  return (
    <PageFrame topBar={<BuildAppBar title="我的霸王餐" />}>
      <TabPagesView
        className=""
        spread
        tabTitles={tabs.map(({ title }) => title)}
        pages={tabs.map(({ title, status }) => <Signups key={title} status={status} rules={rules} />)}
      />
    </PageFrame>
  )
}

function Rules({ onClose }: { onClose: () => void }) {
  return (
    <div className="mx-3 mt-2 flex rounded-lg bg-main/10 py-2 pl-3 text-xs leading-normal">
      <div className="min-w-0 flex-1">
        <p>1.评价类订单最晚于抢单次日11点前完成评价，超时无法返现。</p>
        <p>2.订单确认收货后或评价后才会显示佣金!!</p>
      </div>
      <button
        type="button"
        aria-label="关闭"
        className="finger-sized self-start px-2 text-muted active:opacity-60"
        onClick={onClose}
      >
        <Icon name="close" size={16} />
      </button>
    </div>
  )
}

function Signups({ status, rules }: { status?: number; rules: ReactNode }) {
  // The fetcher ignores the page number and returns no cursor: one answer holds the whole list.
  const signups = usePageState(
    () => new PagedListController(async () => ({ items: await baodanService.fetchBaodanRecords(status) })),
  )
  // A sign-up cancelled under 已报名 belongs under 已取消, so a tab fetches again when it is shown.
  useReloadWhenShown(signups, (list) => list.refresh())
  useReloadWithUser(() => signups.refresh())
  return (
    <RefreshList
      controller={signups}
      leadingViews={rules}
      padding="8px 12px"
      itemBuilder={(_, signup) => (
        <BuildFreeMealTaskRow signup={signup} onReturn={(isCancelled) => signups.reloadAfter(isCancelled)} />
      )}
    />
  )
}
