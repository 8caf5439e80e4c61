import { observable } from 'mobx'
import { readPrefString, writePrefString } from './preferences.ts'

const city = observable.box('')

/** The city in which the user was found or which they have chosen, or "". A view that shows it follows it. */
export function currentCity(): string {
  return city.get()
}

export async function changeCurrentCity(name: string) {
  city.set(name)
  await writePrefString('curCity', name)
}

/** When the application starts: the city of the last run. */
export async function restoreCurrentCity() {
  const kept = await readPrefString('curCity')
  if (!city.get()) city.set(kept.trim())
}
