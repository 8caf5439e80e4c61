import { Camera } from '@capacitor/camera'
import { openAppSettingsPage } from './phoneSettings.ts'

/** Whether the phone's pictures may be used; the user is not asked. Where nobody can say, they are free to use. */
export async function isPhotoPermissionGranted(): Promise<boolean> {
  return Camera.checkPermissions().then(
    ({ photos }) => photos === 'granted',
    () => true,
  )
}

/** Asks the user where that is still open. After a refusal that the phone keeps to, its settings open. */
export async function requestPhotoPermission(): Promise<boolean> {
  if (await isPhotoPermissionGranted()) return true
  const { photos } = await Camera.requestPermissions({ permissions: ['photos'] })
  if (photos === 'denied') await openAppSettingsPage()
  return photos === 'granted'
}
