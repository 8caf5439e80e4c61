import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import type { RequestFailure } from '#/net/RequestFailure.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { CrossFade } from './CrossFade.tsx'
import { EmptyStateView } from './EmptyStateView.tsx'
import { StateNotice } from './StateNotice.tsx'

/** Something that is loaded: a `PagedListController` or a `LoadedValue`. */
export interface Loaded<Value = unknown> {
  status: 'loading' | 'failed' | 'empty' | 'ready'
  failure: RequestFailure | undefined
  retry(): Promise<unknown>
  value?: Value
}

interface DataListViewProps<Value> {
  controller: Loaded<Value>
  /** Gets the value of a `LoadedValue`. */
  contentBuilder: (value: NonNullable<Value>) => ReactNode
  loadingView?: ReactNode
  /** Whatever shows in place of the content stands in the middle. */
  loadingCentred?: boolean
  emptyText?: string
  /** In place of `emptyText`. */
  emptyView?: ReactNode
  errorView?: ReactNode
  switchMillis?: number
  /** Fills the remaining space of its row or column. */
  expand?: boolean
}

/** Shows the state of what is loaded: on its way, failed, empty or there. It does not scroll. */
export const DataListView = observer(function DataListView<Value>(props: DataListViewProps<Value>) {
  const { controller, loadingCentred, switchMillis = 400, expand } = props
  const { status } = controller
  const view = views[status](props)
  return (
    <CrossFade id={status} millis={switchMillis} className={expand ? 'min-h-0 flex-1' : 'h-full'}>
      {loadingCentred && status !== 'ready' ? (
        <div className="grid size-full place-items-center">{view}</div>
      ) : (
        view
      )}
    </CrossFade>
  )
}) as <Value>(props: DataListViewProps<Value>) => ReactNode

const views: Record<Loaded['status'], <Value>(props: DataListViewProps<Value>) => ReactNode> = {
  loading: ({ loadingView = <Loading /> }) => loadingView,
  failed: ({ controller, errorView, loadingCentred }) => {
    const { failure } = controller
    const retry = () => controller.retry()
    if (errorView) return errorView
    return loadingCentred ? (
      <StateNotice message={failure} onRetry={retry} />
    ) : (
      <EmptyStateView message={failure} onTap={retry} />
    )
  },
  empty: ({ emptyText = '暂无数据', emptyView, loadingCentred }) => {
    if (emptyView !== undefined) return emptyView
    return loadingCentred ? <StateNotice message={emptyText} /> : <EmptyStateView message={emptyText} />
  },
  ready: (props) => <Content {...props} />,
}

/** As high as the message that may take its place. */
function Loading() {
  return (
    <div className="h-full p-4">
      <LoadingOverlay radius={12} />
    </div>
  )
}

/** Draws itself anew when something changes that the builder reads. What fades out stays as it was. */
const Content = observer(function Content<Value>({ controller, contentBuilder }: DataListViewProps<Value>) {
  const content = useRef<ReactNode>(undefined)
  const isLeaving = useRef(false)
  isLeaving.current ||= controller.status !== 'ready'
  if (!isLeaving.current) content.current = contentBuilder(controller.value as NonNullable<Value>)
  return content.current
}) as <Value>(props: DataListViewProps<Value>) => ReactNode
