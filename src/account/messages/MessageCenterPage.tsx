/*
 * Lists the message categories below a banner about the notification permission. One state object
 * serves the list, the banner and the two buttons that open the notification settings. A tap on a
 * category puts its messages on top of this page, and closing them refreshes the summaries, just
 * as a pull on the list does.
 */
import { observer } from 'mobx-react-lite'
import { pushView } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { MessageCategoryCard } from './MessageCategoryCard.tsx'
import { type MessageCategory, MessageCenterState } from './MessageCenterState.ts'
import { MessageListPage } from './MessageListPage.tsx'

export function MessageCenterPage() {
  const state = usePageState((closed) => new MessageCenterState(closed))

  async function openCategory({ name, templateType }: MessageCategory) {
    // Waits until the message list is closed, not just until it is open. Refreshed any earlier,
    // the summaries would be requested before the user has read anything, and the badges could
    // keep their old counts.
    await pushView(<MessageListPage name={name} templateType={templateType} />).closed
    await state.refreshSummaries()
  }

  return (
    <PageFrame
      topBar={
        <BuildAppBar
          title="消息"
          trailing={<span className="rounded-full bg-fill px-2.5 py-1.5">提醒设置</span>}
          onTrailingTap={() => state.openNotificationSettings()}
        />
      }
    >
      <RefreshList
        controller={state.categories}
        onRefresh={() => state.refreshSummaries()}
        header={<ClassicPullHeader failText="刷新失败" />}
        padding="0 12px"
        emptyText="暂无消息"
        leadingViews={<PermissionBanner state={state} />}
        itemBuilder={(_, category) => (
          <MessageCategoryCard category={category} onTap={() => openCategory(category)} />
        )}
      />
    </PageFrame>
  )
}

/**
 * Observes the state by itself, because the page around it is no observer: were the flag read up
 * there, a change of it would draw nothing again. This way only the banner comes or goes, and the
 * list stays untouched.
 */
const PermissionBanner = observer(function PermissionBanner({ state }: { state: MessageCenterState }) {
  if (!state.showPermissionBanner) return null
  return (
    <div className="mx-3 mt-3 flex items-center gap-1 rounded-xl bg-surface px-3 py-2.5">
      <button
        type="button"
        aria-label="关闭提示"
        className="finger-sized text-muted"
        onClick={() => state.closePermissionBanner()}
      >
        <Icon name="close" size={16} />
      </button>
      <p className="min-w-0 flex-1 px-1">打开通知权限，不错过任何消息提醒~</p>
      <button
        type="button"
        className="finger-sized shrink-0 font-medium text-main active:opacity-60"
        onClick={() => state.openNotificationSettings()}
      >
        打开通知
      </button>
    </div>
  )
})
