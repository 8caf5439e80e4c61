import { observer } from 'mobx-react-lite'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { PageNotice } from '#/ui/list/PageNotice.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import type { DirPageState } from './DirPageState.ts'

/** Stands in for a server page that is on its way, did not come, or has nothing on it. */
export const EmptyPage = observer(function EmptyPage({ state }: { state: DirPageState }) {
  const { page, emptiness } = state
  const message = emptiness || page.failure
  return (
    <PageFrame topBar={<BuildAppBar />}>
      {message ? <PageNotice message={message} onRetry={state.retry} /> : <LoadingOverlay />}
    </PageFrame>
  )
})
