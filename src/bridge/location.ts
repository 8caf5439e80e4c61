import { Capacitor } from '@capacitor/core'
import { Geolocation } from '@capacitor/geolocation'
import { appLog } from '#/net/appLog.ts'

export interface Position {
  latitude: number
  longitude: number
}

/** Whether the position may be read. The user is not asked. */
export async function requestLocationPermission(): Promise<boolean> {
  try {
    return (await readPermission()) === 'granted'
  } catch (error) {
    appLog('location', error)
    return false
  }
}

/** Asks the user where that is still open, and returns how it stands then. */
export async function askForLocation() {
  const permission = await readPermission()
  return canAsk(permission) ? askForPermission() : permission
}

/** Reads the position, after asking the user when that is still open. Fails with the reason. */
export async function locateDevice(): Promise<Position> {
  const permission = await askForLocation()
  if (canAsk(permission)) throw new Error('Location permissions are denied')
  if (permission === 'denied') {
    throw new Error('Location permissions are permanently denied, we cannot request permissions.')
  }
  const { coords } = await Geolocation.getCurrentPosition({ enableHighAccuracy: true }).catch(throwRefusal)
  return { latitude: coords.latitude, longitude: coords.longitude }
}

type Permissions = Awaited<ReturnType<typeof Geolocation.checkPermissions>>

/** An approximate position will do as well. */
function stateOf({ location, coarseLocation }: Permissions) {
  return coarseLocation === 'granted' ? coarseLocation : location
}

/** Fails while the location service of the phone is off. */
async function readPermission() {
  try {
    return stateOf(await Geolocation.checkPermissions())
  } catch {
    throw new Error('Location services are disabled.')
  }
}

function canAsk(permission: Permissions['location']) {
  return permission === 'prompt' || permission === 'prompt-with-rationale'
}

/** A browser asks the user only when the position is read, and fails after a refusal. */
function throwRefusal(error: unknown): never {
  const { code } = error as Partial<GeolocationPositionError>
  throw code === 1 ? new Error('Location permissions are denied') : error
}

/** A browser asks by itself when the position is read. */
async function askForPermission() {
  if (!Capacitor.isNativePlatform()) return 'granted'
  return stateOf(await Geolocation.requestPermissions())
}
