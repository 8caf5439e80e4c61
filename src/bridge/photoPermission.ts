import { Device } from '@capacitor/device'
import {
  getPermissionStatus,
  isPermissionGranted,
  openAppSettingsPage,
  permissions,
  requestPermissionStatus,
} from './permissions.ts'

let info: ReturnType<typeof Device.getInfo> | undefined

function deviceInfo() {
  info ??= Device.getInfo()
  return info
}

export async function isHuaweiDevice(): Promise<boolean> {
  return (await deviceInfo()).manufacturer.toLowerCase() === 'huawei'
}

async function getAndroidSdkVersion(): Promise<number> {
  return (await deviceInfo()).androidSDKVersion ?? 0
}

/** Huawei phones guard their pictures as storage before version 33; for other phones the caller decides. */
async function photoPermission(onOtherPhones: typeof permissions.photos | typeof permissions.storage) {
  if (!(await isHuaweiDevice())) return onOtherPhones
  return (await getAndroidSdkVersion()) < 33 ? permissions.storage : permissions.photos
}

/** Never asks the user. Either of the two is enough: what was granted may have another name than what is checked. */
export async function isPhotoPermissionGranted(): Promise<boolean> {
  const names = new Set([
    await photoPermission(permissions.storage),
    await photoPermission(permissions.photos),
  ])
  for (const name of names) if (await isPermissionGranted(name)) return true
  return false
}

/** Asks where that can help, and leads to the phone's settings after a refusal. */
export async function requestPhotoPermission(): Promise<boolean> {
  const permission = await photoPermission(permissions.photos)
  const status = await getPermissionStatus(permission)
  if (status !== 'denied' && status !== 'permanentlyDenied') return status === 'granted'
  const answer = await requestPermissionStatus(permission)
  if (answer === 'denied') await openAppSettingsPage()
  return answer === 'granted'
}
