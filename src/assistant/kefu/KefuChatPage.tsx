/*
 * Puts the customer service chat together around one KefuChatPageState. The input bar hands what
 * the user writes to `state.send`, which shows the message at once and then delivers it.
 * DataListView follows the state's status, and Messages draws the list with its time dividers.
 * Scrolling is shared through `state.place`: the list reports to it whether the end is in sight,
 * and the jump button reads that and calls back to the end.
 */
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { contentTypes } from '#/services/assistant/kefuContent.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { ChatList } from '#/ui/list/ChatList.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { itemKey } from '#/ui/list/itemKey.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useReturnIntoSight } from '#/ui/useReturnIntoSight.ts'
import { formatKefuTime, needsTimeDivider } from './formatKefuTime.ts'
import { KefuInputBar } from './input/KefuInputBar.tsx'
import { KefuChatHead } from './KefuChatHead.tsx'
import { KefuChatPageState } from './KefuChatPageState.ts'
import { KefuMessageBubble, KefuNotice } from './KefuMessageBubble.tsx'
import { isMine } from './KefuMessages.ts'
import type { ReadingPlace } from './ReadingPlace.ts'

/** The user's chat with the operator's customer service. */
export const KefuChatPage = observer(function KefuChatPage() {
  const state = usePageState((closed) => new KefuChatPageState(closed))
  // Besides loading the newest messages, retry restarts the socket and clears an earlier failure.
  useReturnIntoSight(() => void state.retry())
  return (
    <PageFrame
      statusBarIconBrightness={state.socket.isLost ? 'dark' : undefined}
      topBar={<KefuChatHead socket={state.socket} />}
      bottomBar={
        <KefuInputBar
          enabled={!state.socket.isAwaited}
          onSendText={(text) => state.send(contentTypes.text, { text })}
          onSendPicture={(picUrl) => state.send(contentTypes.picture, { picUrl })}
          onSendGoods={(goods) => state.send(contentTypes.goods, goods)}
          onSendOrder={(order) => state.send(contentTypes.order, order)}
        />
      }
    >
      <DataListView
        controller={state}
        loadingCentred
        emptyView={<p className="text-muted">暂无消息，快来咨询客服吧~</p>}
        contentBuilder={() => <Messages state={state} />}
      />
      <JumpButton place={state.place} />
    </PageFrame>
  )
})

const Messages = observer(function Messages({ state }: { state: KefuChatPageState }) {
  const { list } = state.messages
  // Compared by identity below, so that one bubble at most can show the read mark.
  const lastOwn = list.findLast(isMine)
  // The cursor is undefined before the first load too, so it means "nothing older" only once
  // isLoaded is set. A message sent before that already brings up the list, and loadOlder then
  // does the first load instead.
  const hasOlder = !state.isLoaded || state.cursor !== undefined
  return (
    <ChatList
      oldest={list[0]}
      onLoadOlder={hasOlder ? () => state.loadOlder() : undefined}
      callToEnd={state.place.callsToEnd}
      onEndInSight={state.place.noteEnd}
    >
      {list.map((message, index) => (
        <Fragment key={itemKey(message, index)}>
          {needsTimeDivider(list[index - 1]?.createTime, message.createTime) && (
            <KefuNotice text={formatKefuTime(message.createTime)} />
          )}
          <KefuMessageBubble
            message={message}
            isLastOwn={message === lastOwn}
            onRetry={(own) => ensureLoggedIn(() => state.deliver(own))}
          />
        </Fragment>
      ))}
    </ChatList>
  )
})

/** Leads back to the newest message when the user reads further up. */
const JumpButton = observer(function JumpButton({ place }: { place: ReadingPlace }) {
  // Both flags are read before the early return, so the observer tracks hasNewMessage even while
  // the button is hidden.
  const { isAtEnd, hasNewMessage } = place
  if (isAtEnd) return null
  return (
    <button
      type="button"
      className={`absolute bottom-3 left-1/2 flex -translate-x-1/2 items-center gap-1 rounded-[20px] border border-line bg-surface px-4 py-2 text-[13px] shadow-md active:opacity-60 ${hasNewMessage ? 'text-main' : 'text-muted'}`}
      onClick={place.goToEnd}
    >
      <Icon name={hasNewMessage ? 'bellRinging' : 'arrowDown'} size={16} />
      {hasNewMessage ? '有新消息' : '回到底部'}
    </button>
  )
})
