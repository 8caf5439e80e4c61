import { goBack, pushNamedRoute } from '#/navigator/stack.ts'
import { BuildAppBar } from './BuildAppBar.tsx'

/** Opens an address inside the application under a title. The arrow goes back in the web page first. */
export function openWebViewPage(url: string, title: string) {
  const appBar = <BuildAppBar title={title} onBack={goBack} />
  void pushNamedRoute('/webview', { url, showTitle: true, appBar })
}
