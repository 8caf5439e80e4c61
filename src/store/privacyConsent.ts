import { appGlobals } from './appGlobals.ts'
import { readPrefFlag, writePrefFlag } from './preferences.ts'

/** The user has agreed to the privacy policy. Nothing ever takes this back. */
export function isPrivacyAgreed(): Promise<boolean> {
  return readPrefFlag('agree')
}

export function setPrivacyAgreed() {
  return writePrefFlag('agree', true)
}

/** Basic mode offers goods lists only, for users who have not agreed. */
export async function loadBasicMode(): Promise<boolean> {
  appGlobals.basicMode = await readPrefFlag('basicMode')
  return appGlobals.basicMode
}

export async function setBasicMode(on: boolean) {
  appGlobals.basicMode = on
  await writePrefFlag('basicMode', on)
}
