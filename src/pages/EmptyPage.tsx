import { observer } from 'mobx-react-lite'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { StateNotice } from '#/ui/list/StateNotice.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import type { DirPageState } from './DirPageState.ts'

/** Stands in for a server page whose settings are on their way, or did not come. */
export const EmptyPage = observer(function EmptyPage({ state }: { state: DirPageState }) {
  return (
    <PageFrame topBar={<BuildAppBar />}>
      {state.page.failure ? (
        <div className="grid h-full place-items-center">
          <StateNotice message={state.page.failure} onRetry={() => state.page.retry()} />
        </div>
      ) : (
        <LoadingOverlay />
      )}
    </PageFrame>
  )
})
