/*
 * Draws the start picture on a white page, while a `SplashState` made for this page decides by
 * `sloganShown` whether the slogan is part of it.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BuildSplashContent } from './BuildSplashContent.tsx'
import { SplashState } from './SplashState.ts'

export const SplashPage = observer(function SplashPage() {
  const state = usePageState((closed) => new SplashState(closed))
  return (
    <PageFrame backgroundColor="#ffffff" statusBarIconBrightness="dark">
      <BuildSplashContent sloganShown={state.sloganShown} />
    </PageFrame>
  )
})
