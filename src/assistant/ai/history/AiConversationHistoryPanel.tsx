/*
 * Shows the past conversations with a search field above them and a button for a new one. The page
 * state holds the search text and the paged list; ConversationGroups reads both through that state
 * and draws what fits. Typing therefore only changes the state, and the groups follow because they
 * observe it.
 */
import { observer } from 'mobx-react-lite'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { CloseButton } from '#/ui/dialogs/CloseButton.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { aiChatStore } from '../AiChatStore.ts'
import { AiConversationHistoryState } from './AiConversationHistoryState.ts'
import { ConversationGroups } from './ConversationGroups.tsx'

export const AiConversationHistoryPanel = observer(function AiConversationHistoryPanel() {
  const state = usePageState(() => new AiConversationHistoryState())
  const close = useClose()
  // The panel closes first, whether or not the login that may follow succeeds. Opening without an
  // id begins a new conversation, while a row of the list passes the id of its own.
  const beginAnew = () => {
    close()
    void ensureLoggedIn(() => aiChatStore.open())
  }
  return (
    <div className="flex h-full flex-col border-line border-r">
      <header className="flex shrink-0 items-center justify-between p-3">
        <h2 className="font-bold text-lg">历史会话</h2>
        <CloseButton />
      </header>
      <button
        type="button"
        className="mx-3 flex min-h-10 shrink-0 items-center justify-center gap-1 rounded-lg bg-main font-medium text-on-main active:opacity-80"
        onClick={beginAnew}
      >
        <Icon name="plus" size={18} />
        新建会话
      </button>
      <div className="m-3 flex h-10 shrink-0 rounded-lg bg-fill px-3">
        <BuildInputField
          value={state.searchText}
          hint="搜索会话..."
          inputMode="search"
          clearable
          onChange={(text) => {
            // This sends no request by itself: the state filters the names already loaded,
            // ignoring case, so "AB" also finds "cab".
            state.searchText = text
          }}
        />
      </div>
      <div className="min-h-0 flex-1">
        <DataListView
          controller={state.conversations}
          loadingCentred
          emptyView={<EmptyStateView message="暂无历史会话" />}
          contentBuilder={() => <ConversationGroups state={state} />}
        />
      </div>
    </div>
  )
})
