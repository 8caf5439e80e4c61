/*
 * Shows two steps of advice above the user's packets. Opened on its own, the page sorts them into
 * four tabs by status; opened with a fee, it shows a single list of unused packets for that order,
 * where a tap binds one. HbRecordList does the loading and the redeeming in both cases.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { RedPacketHeading } from '#/ui/redPacket/RedPacketHeading.tsx'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { HbRecordList } from './HbRecordList.tsx'

/**
 * Shared by the second tab and the list for an order, so that both ask for the same status.
 */
const unused = 0

/**
 * Titles and lists are both mapped from this array, which keeps them in step. The first entry has
 * no status and therefore shows everything.
 */
const tabs = [
  { title: '全部', status: undefined },
  { title: '未使用', status: unused },
  { title: '已使用', status: 1 },
  { title: '已失效', status: 2 },
]

/** The red packets that the user has bought with points; for an order, those that can be added to its reward. */
export function UserHbListPage({ args }: { args: ArgumentsOf<'/userHbListPage'> }) {
  // The fee decides between the two views. It is compared with undefined, so a fee of 0 still
  // counts as an order.
  return (
    <PageFrame
      topBar={
        <BuildAppBar
          title="我的红包"
          trailing="查看教程"
          onTrailingTap={() => pushNamedRoute('/userTaskHbHelpPage')}
        />
      }
    >
      <div className="flex h-full flex-col">
        <RedPacketHeading text="简单两步 轻松用红包" size={48} />
        <ol className="mx-3 mb-1 flex gap-2 rounded-xl bg-surface px-2 py-3 text-center text-xs">
          <Step title="第一步" text="下单后使用红包匹配订单" />
          <li aria-hidden="true" className="shrink-0 self-center">
            <AssetPicture name="assets/svg/arrow.svg" colour="var(--main)" />
          </li>
          <Step title="第二步" text="红包金额加入订单返佣" />
        </ol>
        <div className="min-h-0 flex-1">
          {args.fee === undefined ? (
            <TabPagesView
              className=""
              spread
              tabTitles={tabs.map(({ title }) => title)}
              pages={tabs.map(({ title, status }) => <HbRecordList key={title} status={status} />)}
            />
          ) : (
            <HbRecordList status={unused} order={args} />
          )}
        </div>
      </div>
    </PageFrame>
  )
}

/**
 * The two steps grow equally, while the arrow between them keeps its size.
 */
function Step({ title, text }: { title: string; text: string }) {
  return (
    <li className="min-w-0 flex-1 text-balance">
      <p className="mb-1 font-bold text-sm">{title}</p>
      {text}
    </li>
  )
}
