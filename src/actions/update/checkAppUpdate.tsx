import { openOutside } from '#/bridge/appLauncher.ts'
import { isWebAddress } from '#/bridge/outsideApps.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { type AppVersion, appService } from '#/services/AppService.ts'
import { showAppDialog, showLastingDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { AppUpdateDialog } from './AppUpdateDialog.tsx'
import { isNewerVersion } from './isNewerVersion.ts'

/** The version that the user has been offered since the start, and may have put off. */
let offered = ''

/**
 * Offers the newest version when it is newer than this one, and returns whether it is. Returns undefined
 * when the server names no version to compare with. On demand it can always be put off, and is offered again.
 */
export async function checkAppUpdate({ onDemand = false } = {}): Promise<boolean | undefined> {
  const data = await appService.fetchAppVersion()
  if (!data || data.enable === 0) return undefined
  const { androidVersion, androidUrl, forceUpdate } = data
  const isNewer = isNewerVersion(androidVersion, __APP_VERSION__)
  // What can't be downloaded would lock the user out.
  const forced = !onDemand && forceUpdate === 1 && isWebAddress(androidUrl)
  // A forced update lies over the application already.
  const isLocked = navigatorContext.top?.staysOnTop
  if (isNewer && !isLocked && (onDemand || forced || androidVersion !== offered)) {
    offered = androidVersion
    showAppUpdateDialog(data, forced)
  }
  return isNewer
}

function showAppUpdateDialog({ versionInfo, androidUrl }: AppVersion, forced: boolean) {
  const download = async () => {
    if (!(await openOutside(androidUrl))) showToast('打开失败，请重试')
  }
  const dialog = <AppUpdateDialog changes={versionInfo || '立即更新'} forced={forced} onAccept={download} />
  if (forced) showLastingDialog(dialog, { width: 295 })
  else void showAppDialog(dialog, { width: 295, dismissible: true })
}
