import { isRecord } from '#/lib/json.ts'
import { appGlobals } from './appGlobals.ts'
import { readPrefString } from './preferences.ts'
import { type MainTemplate, tabsOf } from './template.ts'

/** When the application starts: the template of the last run. */
export async function restoreMainTemplate() {
  try {
    const kept: unknown = JSON.parse(await readPrefString('mainTemplate'))
    if (isTemplate(kept)) appGlobals.template = kept
  } catch {
    // There is none yet.
  }
}

/** Without tabs there is nothing to open, whatever else it says. */
export function isTemplate(value: unknown): value is MainTemplate {
  return isRecord(value) && tabsOf(value).length > 0
}
