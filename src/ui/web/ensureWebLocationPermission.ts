import { askForLocation } from '#/bridge/location.ts'
import { openAppSettingsPage } from '#/bridge/phoneSettings.ts'
import { appLog } from '#/net/appLog.ts'

/** Whether a web page may know the position; the user is asked where that is still open. */
export async function ensureWebLocationPermission(): Promise<boolean> {
  try {
    const permission = await askForLocation()
    // The phone does not ask again.
    if (permission === 'denied') await openAppSettingsPage()
    return permission === 'granted'
  } catch (error) {
    appLog('location of a web page', error)
    return false
  }
}
