/*
 * Lists the messages of one kind and opens a tapped one in a bottom sheet. `MessageListState`
 * loads the pages and marks messages as read, `RefreshList` shows them as rows, and
 * `MessageDetail` shows the whole text. Rows and state share the same observable messages, so a
 * row loses its unread mark without a reload.
 */
import { usePageState } from '#/navigator/usePageState.ts'
import type { NotifyMessage } from '#/services/account/NotifyMessageApi.ts'
import { Sheet } from '#/ui/dialogs/Sheet.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { formatMessageTime } from './formatMessageTime.ts'
import { MessageListState } from './MessageListState.ts'
import { MessageRow } from './MessageRow.tsx'

interface MessageListPageProps {
  name: string
  templateType: number
}

/** The messages of one kind. */
export function MessageListPage({ name, templateType }: MessageListPageProps) {
  const state = usePageState(() => new MessageListState(templateType))

  // Neither call is awaited: the sheet opens at once, even if the server is slow to note the
  // reading. A failed marking is only logged by `markRead`, so it does not disturb the reader.
  function openMessage(message: NotifyMessage) {
    void state.markRead(message)
    void showBottomSheet(<MessageDetail message={message} />)
  }

  return (
    <PageFrame topBar={<BuildAppBar title={name} />}>
      <RefreshList
        controller={state.messages}
        header={<ClassicPullHeader failText="刷新失败" />}
        emptyText="暂无消息"
        itemBuilder={(_, message) => <MessageRow message={message} onTap={() => openMessage(message)} />}
      />
    </PageFrame>
  )
}

/** A whole message, in a sheet. */
function MessageDetail({ message }: { message: NotifyMessage }) {
  return (
    <Sheet title={message.templateNickname}>
      <article className="px-5 pt-3 pb-10">
        <time className="text-muted text-xs">{formatMessageTime(message.createTime)}</time>
        <p className="mt-2 select-text whitespace-pre-line leading-relaxed">{message.templateContent}</p>
      </article>
    </Sheet>
  )
}
