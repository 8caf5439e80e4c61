import { Geolocation } from '@capacitor/geolocation'
import {
  getPermissionStatus,
  openAppSettingsPage,
  permissions,
  requestPermissionStatus,
} from '#/bridge/permissions.ts'
import { appLog } from '#/net/appLog.ts'

/** Whether a web page may know the position; the user is asked where that is still open. */
export async function ensureWebLocationPermission(): Promise<boolean> {
  try {
    // Fails while the phone's location service is off.
    await Geolocation.checkPermissions()
    let status = await getPermissionStatus(permissions.location)
    if (status === 'denied' || status === 'restricted') {
      status = await requestPermissionStatus(permissions.location)
    }
    if (status === 'permanentlyDenied') await openAppSettingsPage()
    return status === 'granted'
  } catch (error) {
    appLog('location of a web page', error)
    return false
  }
}
