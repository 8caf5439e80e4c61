import { pushNamedRoute } from '#/navigator/stack.ts'
import { BuildAppBar } from './BuildAppBar.tsx'

/** Opens an address inside the application under a title. */
export function openWebViewPage(url: string, title: string) {
  void pushNamedRoute('/webview', { url, showTitle: true, appBar: <BuildAppBar title={title} /> })
}
