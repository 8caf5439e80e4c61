import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { networkFailure } from '#/net/RequestFailure.ts'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BuildSplashContent } from './BuildSplashContent.tsx'
import { SplashSpinView } from './SplashSpinView.tsx'
import { SplashState } from './SplashState.ts'

export const SplashPage = observer(function SplashPage() {
  const state = usePageState((closed) => new SplashState(closed))
  return (
    <PageFrame backgroundColor="#ffffff" statusBarIconBrightness="dark">
      <BuildSplashContent sloganShown={state.sloganShown} />
      {state.hasFailed && (
        <div className="absolute inset-x-0 bottom-[calc(var(--inset-bottom)+48px)]">
          <EmptyStateView message={networkFailure} textColor="#666666" onTap={() => state.retry()} />
        </div>
      )}
      {state.ringShown && (
        <SplashSpinView secondsLeft={state.secondsLeft} onTap={() => state.replaceWithIndexPage()} />
      )}
    </PageFrame>
  )
})
