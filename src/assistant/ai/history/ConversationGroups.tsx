/*
 * Draws the loaded conversations that fit the search, under a heading for each span of dates. The
 * state filters first and the grouping follows, so groups without a match don't appear. Below them
 * stands either the loader for the next page or, once there is none, a remark if nothing was
 * found.
 */
import { observer } from 'mobx-react-lite'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { ItemGrid } from '#/ui/list/ItemGrid.tsx'
import { LoadMore } from '#/ui/list/LoadMore.tsx'
import { RefreshFooter } from '#/ui/list/RefreshFooter.tsx'
import type { AiConversationHistoryState } from './AiConversationHistoryState.ts'
import { ConversationRow } from './ConversationRow.tsx'
import { groupAiConversationsByDate } from './groupAiConversationsByDate.ts'

/** While a search fills no screen, further pages are loaded and searched, too. */
export const ConversationGroups = observer(function ConversationGroups(props: {
  state: AiConversationHistoryState
}) {
  // The number in a heading counts loaded matches only and can grow with each page. "Nothing
  // found" has to wait until hasNext is false, as a match may still stand on a later page: with 0
  // found among 20 loaded, the loader shows instead.
  const { found, conversations } = props.state
  return (
    <div data-scroller className="relative h-full overflow-y-auto overscroll-contain">
      {groupAiConversationsByDate(found).map((group) => (
        <section key={group.label} aria-label={group.label} className="pb-2">
          <h3 className="px-3 py-1.5 font-semibold text-xs">
            {group.label}
            <span className="ml-1 font-normal text-[11px] opacity-60">({group.conversations.length})</span>
          </h3>
          <ItemGrid
            items={group.conversations}
            itemBuilder={(_, conversation) => (
              <ConversationRow
                conversation={conversation}
                onDelete={() => props.state.delete(conversation)}
              />
            )}
            elastic={false}
          />
        </section>
      ))}
      {conversations.hasNext ? (
        <LoadMore
          after={conversations.items}
          onLoadMore={() => conversations.loadMore()}
          footer={<RefreshFooter idleText="加载更多" failText={conversations.failure?.text} />}
        />
      ) : (
        found.length === 0 && <EmptyStateView message="未找到匹配会话" />
      )}
    </div>
  )
})
