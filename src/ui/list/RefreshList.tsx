import { observer } from 'mobx-react-lite'
import type { ReactNode, Ref, UIEvent } from 'react'
import { ListContent, type ListContentProps } from './ListContent.tsx'
import { PullRefreshWrapper } from './PullRefreshWrapper.tsx'
import { RefreshHeader } from './RefreshHeader.tsx'

interface RefreshListProps<Item> extends ListContentProps<Item> {
  /** Whether the list can be pulled down; by default when there is an `onRefresh`. */
  refreshEnabled?: boolean
  header?: ReactNode
  /** The scrolling element, for a page that scrolls by itself or listens to it. */
  scrollController?: Ref<HTMLDivElement>
  /** A view over the top of the list, such as a copy of its header that stays. */
  overlayBuilder?: () => ReactNode
  overlayThreshold?: number
  /** Told on every scroll where the items begin and whether that is at the threshold or above it. */
  onOverlayThreshold?: (passed: boolean, offset: number) => void
}

/**
 * The list of a page: `<RefreshList controller={…} itemBuilder={…} onRefresh={…} onLoadMore={…} />`.
 *
 * It reads the controller itself and shows the spinner, the failure, "暂无数据" or the items. The page
 * starts the first load; `onRefresh` and `onLoadMore` answer with what the controller's `load` gives.
 * It fills its parent and scrolls by itself. Inside a `PullRefreshWrapper` it has no scroller of its
 * own: it scrolls with the views around it, and pulling down runs the `onRefresh` of that wrapper.
 */
export function RefreshList<Item>(props: RefreshListProps<Item>) {
  const list = (
    <PullRefreshWrapper
      onRefresh={props.onRefresh}
      pullDownEnabled={props.refreshEnabled}
      header={props.header ?? <FailureHeader controller={props.controller} />}
      scrollController={props.scrollController}
    >
      <ListContent {...props} />
    </PullRefreshWrapper>
  )
  if (!props.overlayBuilder) return list
  return (
    <div className="relative h-full" onScrollCapture={(event) => tellOffset(event, props)}>
      {list}
      <div className="absolute top-0 left-0">{props.onOverlayThreshold && props.overlayBuilder()}</div>
    </div>
  )
}

const FailureHeader = observer(function FailureHeader(props: {
  controller: { msg: string; hasFailed: boolean }
}) {
  const { msg, hasFailed } = props.controller
  return <RefreshHeader failText={hasFailed ? msg : undefined} />
})

function tellOffset<Item>(event: UIEvent<HTMLElement>, props: RefreshListProps<Item>) {
  const items = event.currentTarget.querySelector('[data-list-items]')
  if (!items) return
  const offset = items.getBoundingClientRect().top - event.currentTarget.getBoundingClientRect().top
  props.onOverlayThreshold?.((props.overlayThreshold ?? 0) >= offset, offset)
}
