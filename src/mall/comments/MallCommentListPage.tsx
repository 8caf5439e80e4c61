/*
 * Lists the comments on one spuId under a row of filter tabs. The index of a tapped tab goes to
 * MallCommentListPageState, which restarts the list controller, and RefreshList draws what that
 * controller holds. Labels and filters both come from commentTabs, so an index means the same to
 * both.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { ChipTabs } from '#/ui/tabs/ChipTabs.tsx'
import { BuildCommentCard } from './BuildCommentCard.tsx'
import { commentTabs, MallCommentListPageState } from './MallCommentListPageState.ts'

/** What buyers say of goods. */
export const MallCommentListPage = observer(function MallCommentListPage({
  args,
}: {
  args: ArgumentsOf<'/mallCommentListPage'>
}) {
  // The state is bound to this spuId when it is built, through the loader of its list.
  const state = usePageState(() => new MallCommentListPageState(args.spuId))
  return (
    <PageFrame
      topBar={
        <>
          <BuildAppBar title="全部评论" />
          <ChipTabs
            labels={commentTabs.map(({ name }) => name)}
            selected={state.selectedTab}
            onSelect={(index) => state.selectCommentTab(index)}
          />
        </>
      }
    >
      <RefreshList
        controller={state.comments}
        padding="12px 12px 0"
        emptyText="暂无评价"
        emptyIcon="speechBubble"
        itemBuilder={(_, comment) => <BuildCommentCard comment={comment} />}
      />
    </PageFrame>
  )
})
