import { isRecord } from '#/net/json.ts'
import { appGlobals } from './appGlobals.ts'
import { readPrefString, writePrefString } from './preferences.ts'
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

/** What the server sends takes the place of the present template, unless it has less to show. */
export async function changeMainTemplate(template: MainTemplate) {
  if (!mayReplace(appGlobals.template, template)) return
  appGlobals.template = template
  await writePrefString('mainTemplate', JSON.stringify(template))
}

/** Without tabs there is nothing to open, whatever else it says. */
function isTemplate(value: unknown): value is MainTemplate {
  return isRecord(value) && tabsOf(value).length > 0
}

/** A template without a home page is better than none, but not than one that has it. */
function mayReplace(present: MainTemplate, template: MainTemplate): boolean {
  return isTemplate(template) && (isRecord(template.home) || !isRecord(present.home))
}
