import { type CSSProperties, type ReactNode, useMemo } from 'react'
import { ElasticListItem } from './ElasticListItem.tsx'
import { EndLine } from './EndLine.tsx'
import { ItemGrid } from './ItemGrid.tsx'
import { PullRefreshWrapper } from './PullRefreshWrapper.tsx'

interface SeparatedListProps {
  itemCount: number
  itemBuilder: (index: number) => ReactNode
  /** Stands between the items. */
  separator?: ReactNode
  padding?: CSSProperties['padding']
  onRefresh?: () => Promise<unknown>
}

const itemsBeforeEndLine = 9

/** A list of known length, with something between its rows. It scrolls like a `RefreshList`. */
export function SeparatedList({ itemCount, itemBuilder, separator, ...props }: SeparatedListProps) {
  const rows = useMemo(() => Array.from({ length: itemCount }, (_, index) => index), [itemCount])
  return (
    <PullRefreshWrapper onRefresh={props.onRefresh}>
      <div style={{ padding: props.padding }}>
        <ItemGrid
          items={rows}
          elastic
          itemBuilder={(index) => (
            <>
              {itemBuilder(index)}
              {index < itemCount - 1 && separator}
            </>
          )}
        />
      </div>
      {itemCount > itemsBeforeEndLine && (
        <ElasticListItem position={itemCount} count={itemCount}>
          <EndLine text="暂无更多" />
        </ElasticListItem>
      )}
    </PullRefreshWrapper>
  )
}
