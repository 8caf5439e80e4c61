import { isWebAddress, targetAppForUrl } from '#/bridge/outsideApps.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useBackHandler, useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { EmptyStateView } from '../list/EmptyStateView.tsx'
import { WebPageFrame } from './WebPageFrame.tsx'
import { WebTitleBar } from './WebTitleBar.tsx'
import { WebviewPageState } from './WebviewPageState.ts'

/** Any web address inside the application, with a title bar, a floating arrow or neither. */
export function WebviewPage({ args }: { args: ArgumentsOf<'/webview'> }) {
  const close = useClose()
  const { url, check = false, overrideUrl = true } = args
  const state = usePageState((closed) => new WebviewPageState(closed, close, { url, check, overrideUrl }))
  useBackHandler(() => {
    void state.page.goBack().then((hasGoneBack) => hasGoneBack || close())
    return true
  })
  return (
    <WebPageFrame
      page={state.page}
      topBar={args.showTitle && (args.appBar ?? <WebTitleBar {...args} />)}
      arrowShown={args.onlyShowArrowBack}
      notice={!isWebAddress(url) && <NoWebPage url={url} />}
    />
  )
}

/** Links of an app end up here when it is missing. */
function NoWebPage({ url }: { url: string }) {
  const app = targetAppForUrl(url).name
  return <EmptyStateView message={app && `${app}APP未安装`} />
}
