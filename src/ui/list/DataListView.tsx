import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { listStatus, type PagedListController } from '#/net/PagedListController.ts'
import { Spinner } from '#/ui/Spinner.tsx'
import { CrossFade } from './CrossFade.tsx'
import { EmptyStateView } from './EmptyStateView.tsx'
import { retryLoad } from './retryLoad.ts'

interface DataListViewProps<Item, Value> {
  controller: PagedListController<Item, Value>
  onRetry?: () => Promise<unknown>
  /** One of the three builds the content. */
  contentBuilder?: () => ReactNode
  valueBuilder?: (value: Value) => ReactNode
  listBuilder?: (items: readonly Item[], page: number, hasNext: boolean) => ReactNode
  loadingView?: ReactNode
  loadingCentred?: boolean
  emptyView?: ReactNode
  errorView?: ReactNode
  switchMillis?: number
  /** Fills the remaining space of its row or column. */
  expand?: boolean
}

/** Shows the state of one controller: loading, failed, empty or its content. It does not scroll. */
export const DataListView = observer(function DataListView<Item, Value>(
  props: DataListViewProps<Item, Value>,
) {
  const { id, view } = buildState(props)
  return (
    <CrossFade
      id={id}
      millis={props.switchMillis ?? 400}
      className={props.expand ? 'min-h-0 flex-1' : 'h-full'}
    >
      {view}
    </CrossFade>
  )
}) as <Item, Value>(props: DataListViewProps<Item, Value>) => ReactNode

function buildState<Item, Value>(props: DataListViewProps<Item, Value>): { id: string; view: ReactNode } {
  const { controller } = props
  switch (controller.flag) {
    case listStatus.loading:
      return { id: 'loading', view: props.loadingView ?? <LoadingView centred={props.loadingCentred} /> }
    case listStatus.failed: {
      const retry = () => retryLoad(controller, props.onRetry)
      return {
        id: 'failed',
        view: props.errorView ?? <EmptyStateView message={controller.msg} onTap={retry} />,
      }
    }
    case listStatus.empty:
      return { id: 'empty', view: props.emptyView ?? <EmptyStateView message="暂无数据" /> }
    default:
      return { id: 'content', view: buildContent(props) }
  }
}

function buildContent<Item, Value>(props: DataListViewProps<Item, Value>): ReactNode {
  const { controller, contentBuilder, valueBuilder, listBuilder } = props
  if (contentBuilder) return contentBuilder()
  if (valueBuilder) return valueBuilder(controller.object as Value)
  if (listBuilder) return listBuilder(controller.items, controller.page, controller.hasNext)
  throw new Error('A DataListView needs a builder for its content')
}

function LoadingView({ centred = false }: { centred?: boolean }) {
  return (
    <div className={centred ? 'grid size-full place-items-center' : ''}>
      <Spinner />
    </div>
  )
}
