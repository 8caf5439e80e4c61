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
export async function openAgreement(address: Agreement, title: (appName: string) => string) {
  if (!appGlobals.config.appInfo[address]) await askServer(appService.fetchAppConfig)
  const { appInfo } = appGlobals.config
  if (appInfo[address]) openWebViewPage(appInfo[address], title(appInfo.appName))
  else showToast('网络异常')
}
