import { locateDevice, type Position, requestLocationPermission } from '#/bridge/location.ts'
import { appLog } from '#/net/appLog.ts'
import { changeCurrentCity } from '#/store/currentCity.ts'
import { readPrefString, writePrefString } from '#/store/preferences.ts'
import { locationApi } from './LocationApi.ts'

/** Where the user was found last, or which place they have chosen since. */
let newest: Position | undefined

/** The present position when it may be read, else the last one that was kept. The user is not asked. */
export async function getLocationOrSaved(): Promise<Position | null> {
  const former = newest
  try {
    if (await requestLocationPermission()) {
      const position = await locateDevice()
      if (newest === former) await saveLocationAndCity(position)
      return position
    }
  } catch (error) {
    appLog('location', error)
  }
  return readSavedLocation()
}

export async function saveLocationAndCity(position: Position) {
  await savePosition(position)
  const { longitude, latitude } = position
  const { city } = await locationApi.fetchUserCity(longitude, latitude).catch(() => ({ city: '' }))
  if (city && newest === position) await changeCurrentCity(cityName(city))
}

/** Takes a city that the user has chosen, with its position. */
export async function chooseCity(name: string, position: Position) {
  await savePosition(position)
  await changeCurrentCity(name)
}

async function savePosition(position: Position) {
  newest = position
  const { latitude, longitude } = position
  await writePrefString('latitude', String(latitude))
  await writePrefString('longitude', String(longitude))
}

/** 深圳市 → 深圳 */
export function cityName(city: string): string {
  return city.replaceAll('市', '')
}

export async function readSavedLocation(): Promise<Position | null> {
  const latitude = Number.parseFloat(await readPrefString('latitude'))
  const longitude = Number.parseFloat(await readPrefString('longitude'))
  return Number.isNaN(latitude) || Number.isNaN(longitude) ? null : { latitude, longitude }
}
