import { observer } from 'mobx-react-lite'
import type { ReactNode, Ref } from 'react'
import type { Colour } from '#/ui/style/colours.ts'
import type { Loaded } from './DataListView.tsx'
import { ListContent, type ListContentProps } from './ListContent.tsx'
import { PullRefreshWrapper } from './PullRefreshWrapper.tsx'
import { RefreshHeader } from './RefreshHeader.tsx'

interface RefreshListProps<Item> extends ListContentProps<Item> {
  /** False: the list cannot be pulled down. */
  refreshEnabled?: boolean
  /** Runs when the list is pulled down, for a page that loads more than the list; its result is false when that has failed. */
  onRefresh?: () => Promise<unknown>
  header?: ReactNode
  /** The scrolling element, for a page that scrolls by itself or listens to it. */
  scrollController?: Ref<HTMLDivElement>
}

/**
 * The list of a page: `<RefreshList controller={…} itemBuilder={…} />`.
 *
 * It shows the spinner, the failure, "暂无数据" or the items, loads further pages, and loads anew when it is
 * pulled down. The page starts the first load. It fills its parent and scrolls by itself. Inside a
 * `PullRefreshWrapper` it has no scroller of its own: it scrolls with the views around it, and pulling down
 * runs the `onRefresh` of that wrapper.
 */
export function RefreshList<Item>(props: RefreshListProps<Item>) {
  const { controller, refreshEnabled = true, onRefresh = () => controller.refreshFromTop() } = props
  return (
    <PullRefreshWrapper
      onRefresh={onRefresh}
      pullDownEnabled={refreshEnabled}
      header={props.header ?? <FailureHeader controller={controller} color={props.hintColour} />}
      scrollController={props.scrollController}
    >
      <ListContent {...props} />
    </PullRefreshWrapper>
  )
}

interface FailureHeaderProps {
  controller: Pick<Loaded, 'failure'>
  color?: Colour
}

const FailureHeader = observer(function FailureHeader({ controller, color }: FailureHeaderProps) {
  return <RefreshHeader color={color} failText={controller.failure?.text} />
})
