import { observer } from 'mobx-react-lite'
import { targetAppForUrl } from '#/bridge/outsideApps.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { goBack } from '#/navigator/stack.ts'
import { useBackHandler, useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { RoundButton } from '../icons/RoundButton.tsx'
import { EmptyStateView } from '../list/EmptyStateView.tsx'
import { BuildAppBar } from '../page/BuildAppBar.tsx'
import { isColour } from '../style/colours.ts'
import { isWebAddress } from './interceptWebNavigation.ts'
import { WebPageFrame } from './WebPageFrame.tsx'
import { WebviewPageState } from './WebviewPageState.ts'

/** Any web address inside the application, with a title bar, a floating arrow or neither. */
export const WebviewPage = observer(function WebviewPage({ args }: { args: ArgumentsOf<'/webview'> }) {
  const close = useClose()
  const { url, check = false, overrideUrl = true } = args
  const isWeb = isWebAddress(url)
  const state = usePageState((closed) => new WebviewPageState(closed, { url, check, overrideUrl }))
  useBackHandler(() => {
    void state.webViewGoBack().then((hasGoneBack) => hasGoneBack || close())
    return true
  })
  return (
    <WebPageFrame
      topBar={args.showTitle && (args.appBar ?? <TitleBar args={args} />)}
      place={state.place}
      progress={isWeb ? state.progress : 1}
    >
      {!isWeb && <NoWebPage url={url} />}
      {args.onlyShowArrowBack && (
        <RoundButton
          icon="chevronLeft"
          label="返回"
          className="absolute top-2 left-4 size-8"
          onTap={goBack}
        />
      )}
    </WebPageFrame>
  )
})

/** Links of an app end up here when it is missing. */
function NoWebPage({ url }: { url: string }) {
  const app = targetAppForUrl(url).name
  return (
    <div className="absolute inset-0 flex items-center">
      <EmptyStateView message={app && `${app}APP未安装`} />
    </div>
  )
}

function TitleBar({ args }: { args: ArgumentsOf<'/webview'> }) {
  const background = isColour(args.color) ? args.color : 'var(--main)'
  return (
    <div style={{ background }}>
      <BuildAppBar title={args.title} color="var(--on-main)" onBack={goBack} />
    </div>
  )
}
