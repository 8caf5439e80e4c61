import { openOutside } from '#/bridge/appLauncher.ts'
import { isWebAddress } from '#/bridge/outsideApps.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'

/** Leads to the authority at which the application is registered. */
export async function openFilingSite() {
  const { appLicenseUrl } = appGlobals.config.appInfo
  if (!isWebAddress(appLicenseUrl)) return
  if (await showTipConfirmDialog('即将打开工信部官网', { confirmText: '打开' }))
    await openOutside(appLicenseUrl)
}
