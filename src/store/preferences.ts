import { Preferences } from '@capacitor/preferences'
import { appLog } from '#/net/appLog.ts'

/** What the phone keeps between two runs. Everything is stored as text; a missing text reads as "". */
export async function readPrefString(key: string): Promise<string> {
  return (await Preferences.get({ key }).catch(noteFailure))?.value ?? ''
}

export async function writePrefString(key: string, value: string) {
  await Preferences.set({ key, value }).catch(noteFailure)
}

export async function removePref(key: string) {
  await Preferences.remove({ key }).catch(noteFailure)
}

function noteFailure(error: unknown): undefined {
  appLog('preferences', error)
}

export async function readPrefFlag(key: string): Promise<boolean> {
  return (await readPrefString(key)) === 'true'
}

export function writePrefFlag(key: string, value: boolean) {
  return writePrefString(key, String(value))
}
