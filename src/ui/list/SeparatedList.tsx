/*
 * Builds a list out of a row count and a function from index to row. `PullRefreshWrapper` gives
 * the scrolling and pulling down, `ItemGrid` lays out the rows. Below them stands either
 * `LoadMore` or, once loading more is off and the list is long enough, a closing line.
 */
import { type CSSProperties, type ReactNode, type Ref, useMemo } from 'react'
import { ElasticListItem } from './ElasticListItem.tsx'
import { EndLine } from './EndLine.tsx'
import { ItemGrid } from './ItemGrid.tsx'
import { LoadMore } from './LoadMore.tsx'
import { PullRefreshWrapper } from './PullRefreshWrapper.tsx'

interface SeparatedListProps {
  itemCount: number
  itemBuilder: (index: number) => ReactNode
  /** Whether views stand between the items, and whether the list fills the space that its column leaves. */
  mode?: 'Builder' | 'BuilderExpanded' | 'Separated' | 'SeparatedExpanded'
  separator?: ReactNode
  padding?: CSSProperties['padding']
  onRefresh?: () => Promise<unknown>
  /**
   * Left undefined, the wrapper allows pulling down exactly when `onRefresh` is given.
   */
  refreshEnabled?: boolean
  /**
   * Should raise `itemCount`, since `LoadMore` takes that number as its sign that a page has
   * arrived.
   */
  onLoadMore?: () => Promise<unknown>
  loadMoreEnabled?: boolean
  header?: ReactNode
  footer?: ReactNode
  scrollController?: Ref<HTMLDivElement>
}

/**
 * Nine rows have no end line, ten do.
 */
const itemsBeforeEndLine = 9

/** A list of rows with something between them. It scrolls like a `RefreshList`. */
export function SeparatedList(props: SeparatedListProps) {
  const { itemCount, mode = 'Separated', onRefresh, onLoadMore, loadMoreEnabled = false } = props
  const expanded = mode.endsWith('Expanded')
  // Only the expanded modes have a default line; plain `Separated` without a separator shows
  // nothing between its rows.
  const separator = props.separator ?? (expanded && <div className="mx-4.5 h-px bg-line" />)
  // The items are the indexes themselves, so the grid hands each index to `itemBuilder`.
  const rows = useMemo(() => Array.from({ length: itemCount }, (_, index) => index), [itemCount])
  return (
    <PullRefreshWrapper
      onRefresh={onRefresh}
      pullDownEnabled={props.refreshEnabled}
      header={props.header}
      scrollController={props.scrollController}
      className={expanded ? 'min-h-0 flex-1' : undefined}
    >
      <div style={{ padding: props.padding }}>
        <ItemGrid
          items={rows}
          elastic={!loadMoreEnabled}
          itemBuilder={(index) => (
            <>
              {props.itemBuilder(index)}
              {mode.startsWith('Separated') && index < itemCount - 1 && separator}
            </>
          )}
        />
      </div>
      {loadMoreEnabled && onLoadMore && (
        <LoadMore after={itemCount} onLoadMore={onLoadMore} footer={props.footer} />
      )}
      {!loadMoreEnabled && itemCount > itemsBeforeEndLine && (
        <ElasticListItem position={itemCount} count={itemCount}>
          <EndLine text="暂无更多" />
        </ElasticListItem>
      )}
    </PullRefreshWrapper>
  )
}
