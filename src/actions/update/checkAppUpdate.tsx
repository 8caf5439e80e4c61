import { launchUrlOrThrow } from '#/bridge/openLink.ts'
import { appLog } from '#/net/appLog.ts'
import { type AppVersion, appService } from '#/services/AppService.ts'
import { showAppDialog, showLastingDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { isNewerVersion } from './isNewerVersion.ts'

/**
 * Offers the newest version when it is newer than this one, and answers whether it is. Answers nothing
 * when the server names no version to compare with.
 */
export async function checkAppUpdate({ mayForce = true } = {}): Promise<boolean | undefined> {
  const data = await appService.fetchAppVersion()
  if (!data || data.enable === 0) return undefined
  const isNewer = isNewerVersion(data.androidVersion ?? '', __APP_VERSION__)
  if (isNewer) await showAppUpdateDialog(data, mayForce && data.forceUpdate === 1)
  return isNewer
}

async function showAppUpdateDialog({ versionInfo, androidUrl }: AppVersion, forced: boolean) {
  const { AppUpdateDialog } = await import('./AppUpdateDialog.tsx')
  const download = () => launchUrlOrThrow(androidUrl ?? '').catch((error) => appLog('update', error))
  const dialog = <AppUpdateDialog changes={versionInfo ?? '立即更新'} forced={forced} onAccept={download} />
  if (forced) showLastingDialog(dialog, { width: 295 })
  else void showAppDialog(dialog, { width: 295, dismissible: true })
}
