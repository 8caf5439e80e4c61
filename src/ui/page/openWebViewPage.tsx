import { pushNamedRoute } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { BuildAppBar } from './BuildAppBar.tsx'

/** Opens an address inside the application under a title. */
export function openWebViewPage(url: string, title: string) {
  void pushNamedRoute('/webview', { url, showTitle: true, appBar: <BuildAppBar title={title} /> })
}

export function openUserAgreement() {
  openWebViewPage(appGlobals.config.appInfo.userUrl, '用户服务协议')
}

export function openPrivacyPolicy() {
  const { privacyUrl, appName } = appGlobals.config.appInfo
  openWebViewPage(privacyUrl, `${appName}隐私政策`)
}
