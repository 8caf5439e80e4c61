import { CapacitorException, ExceptionCode } from '@capacitor/core'
import { appLog } from '#/net/appLog.ts'
import { phonePlugin } from './phonePlugin.ts'

/** The codes of the phone's permission service. Some phones guard their pictures as storage. */
export const permissions = { camera: 1, location: 3, photos: 9, storage: 15, notifications: 17 } as const

type Permission = (typeof permissions)[keyof typeof permissions]

/** `permanentlyDenied`: the phone will not ask again. */
type PermissionStatus = 'granted' | 'limited' | 'restricted' | 'denied' | 'permanentlyDenied'

interface PermissionsPlugin {
  check(options: { permission: Permission }): Promise<{ status: PermissionStatus }>
  request(options: { permission: Permission }): Promise<{ status: PermissionStatus }>
  openSettings(): Promise<void>
}

const granted = () => ({ status: 'granted' }) as const

const service = phonePlugin<PermissionsPlugin>('Permissions', {
  check: granted,
  request: granted,
  openSettings: () => {},
})

/**
 * A phone that fails to answer has granted nothing. One without this service leaves the asking to the plugin
 * that needs the right.
 */
const withoutAnswer = (error: unknown) => {
  appLog('permission', error)
  const isMissing = error instanceof CapacitorException && error.code === ExceptionCode.Unimplemented
  return { status: isMissing ? 'granted' : 'denied' } as const
}

/** Reads the state; the user is not asked. */
export async function getPermissionStatus(permission: Permission): Promise<PermissionStatus> {
  return (await service.check({ permission }).catch(withoutAnswer)).status
}

export async function isPermissionGranted(permission: Permission): Promise<boolean> {
  return (await getPermissionStatus(permission)) === 'granted'
}

/** Asks the user. */
export async function requestPermissionStatus(permission: Permission): Promise<PermissionStatus> {
  return (await service.request({ permission }).catch(withoutAnswer)).status ?? 'denied'
}

/** Opens the page of this application in the phone's settings. */
export async function openAppSettingsPage() {
  await service.openSettings().catch((error) => appLog('permission', error))
}
