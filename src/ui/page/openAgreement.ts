/*
 * Opens an agreement's address from the app configuration in the web view, or shows a toast if
 * there is none.
 */
import { networkFailure } from '#/net/RequestFailure.ts'
import { appService } from '#/services/AppService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { openWebViewPage } from './openWebViewPage.tsx'

export type Agreement = 'userUrl' | 'privacyUrl' | 'shareUrl' | 'collectUrl' | 'vipUrl'

export function openUserAgreement() {
  return openAgreement('userUrl', () => '用户服务协议')
}

export function openPrivacyPolicy() {
  return openAgreement('privacyUrl', (appName) => `${appName}隐私政策`)
}

/** Users read these before they agree, so a configuration that has not come is asked for once more. */
export async function openAgreement(agreement: Agreement, title: (appName: string) => string) {
  // An empty address counts as missing too. A falsy answer to the request ends here, without the
  // toast below.
  const isMissing = !appGlobals.config.appInfo[agreement]
  if (isMissing && !(await askServer(appService.fetchAppConfig, { insteadOfReason: networkFailure }))) return
  // Read after the wait, so address and name are those the request may have brought; `title` is a
  // function for that reason.
  const { [agreement]: address, appName } = appGlobals.config.appInfo
  if (address) openWebViewPage(address, title(appName))
  else showToast(`暂无${title(appName)}`)
}
