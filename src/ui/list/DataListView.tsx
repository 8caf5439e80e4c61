import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { Spinner } from '#/ui/Spinner.tsx'
import { CrossFade } from './CrossFade.tsx'
import { EmptyStateView } from './EmptyStateView.tsx'

/** Something that is loaded: a `PagedListController` or a `LoadedValue`. */
interface Loaded {
  status: 'loading' | 'failed' | 'empty' | 'ready'
  failure: string
  retry(): Promise<unknown>
}

interface DataListViewProps {
  controller: Loaded
  contentBuilder: () => ReactNode
  loadingView?: ReactNode
  loadingCentred?: boolean
  emptyView?: ReactNode
  errorView?: ReactNode
  switchMillis?: number
  /** Fills the remaining space of its row or column. */
  expand?: boolean
}

/** Shows the state of what is loaded: on its way, failed, empty or there. It does not scroll. */
export const DataListView = observer(function DataListView(props: DataListViewProps) {
  const { controller, switchMillis = 400, expand } = props
  return (
    <CrossFade id={controller.status} millis={switchMillis} className={expand ? 'min-h-0 flex-1' : 'h-full'}>
      {views[controller.status](props)}
    </CrossFade>
  )
})

const views: Record<Loaded['status'], (props: DataListViewProps) => ReactNode> = {
  loading: (props) => props.loadingView ?? <LoadingView centred={props.loadingCentred} />,
  failed: ({ controller, errorView }) =>
    errorView ?? <EmptyStateView message={controller.failure} onTap={() => controller.retry()} />,
  empty: (props) => props.emptyView ?? <EmptyStateView message="暂无数据" />,
  ready: (props) => <Content builder={props.contentBuilder} />,
}

/** Draws itself anew when something changes that the builder reads. */
const Content = observer(function Content({ builder }: { builder: () => ReactNode }) {
  return builder()
})

function LoadingView({ centred = false }: { centred?: boolean }) {
  return (
    <div className={centred ? 'grid size-full place-items-center' : ''}>
      <Spinner />
    </div>
  )
}
