/*
 * Shows a single group as a page that can be pulled to reload: its goods, its status with the
 * seats, and the button for the user. All of it hangs on one loaded record, whose head feeds the
 * three parts. The stage and the user's order come from the state, so the end of the countdown
 * changes status and button together. The top bar can share the group.
 */
import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { HeadRecord } from '#/services/mall/groups.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { useReloadWithUser } from '#/ui/list/useReloadWithUser.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { tapProps } from '#/ui/TapArea.tsx'
import { GoodsRow } from '../../../GoodsRow.tsx'
import { GonePage } from '../../../goods/GonePage.tsx'
import { GroupSizeChip } from '../../GroupSizeChip.tsx'
import { GroupActions } from './GroupActions.tsx'
import { GroupRecordState } from './GroupRecordState.ts'
import { GroupStatus } from './GroupStatus.tsx'

/** One group: what it buys, who is in it, and what the user can do there. */
export const GroupRecordPage = observer(function GroupRecordPage({ id }: { id: number }) {
  // The state gets a signal for the closing of the page, which its waiting and its listeners
  // depend on.
  const state = usePageState((closed) => new GroupRecordState(id, closed))
  const { record } = state
  useReloadWithUser(() => record.refresh())
  // An undefined record has not loaded yet and must not count as gone. A null record means there
  // is no such group, and a reply without a head is treated alike.
  if (record.value !== undefined && !state.head) return <GonePage icon="people" text="拼团不存在或已解散" />
  return (
    <PageFrame
      topBar={
        <BuildAppBar
          title="拼团详情"
          trailing={
            <span role="img" aria-label="分享">
              <Icon name="share" size={20} />
            </span>
          }
          onTrailingTap={() => state.share()}
        />
      }
    >
      <PullRefreshWrapper onRefresh={() => record.refresh()}>
        <DataListView
          controller={record}
          contentBuilder={() =>
            state.head && (
              <div className="space-y-3 px-3 pt-3 pb-6">
                <GroupGoods goods={state.head} />
                <GroupStatus state={state} head={state.head} />
                <GroupActions state={state} head={state.head} />
              </div>
            )
          }
        />
      </PullRefreshWrapper>
    </PageFrame>
  )
})

/** What the group buys. A tap leads to the activity. */
function GroupGoods({ goods }: { goods: HeadRecord }) {
  // An activityId of 0 leaves the card without a tap, since there is no activity to open.
  const { activityId, spuName, picUrl, combinationPrice, userSize, userCount } = goods
  // The same route serves groups and activities. Passing an activityId above 0 makes it show the
  // activity, and the name and picture fill that page while it loads.
  const open = () => pushNamedRoute('/mallGrouponDetailPage', { activityId, name: spuName, picUrl })
  return (
    <div className="flex gap-3 rounded-xl bg-surface p-3" {...tapProps(activityId > 0 ? open : null)}>
      <GoodsRow name={spuName} picUrl={picUrl} price={combinationPrice}>
        <GroupSizeChip userSize={userSize} />
        <span className="ml-2 text-[11px] text-muted">已拼{userCount}件</span>
      </GoodsRow>
    </div>
  )
}
