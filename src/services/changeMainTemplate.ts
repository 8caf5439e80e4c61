/*
 * Decides whether a template from the server may replace the one in use, and if so puts it into
 * the shared globals and the stored preferences.
 */
import { isRecord } from '#/lib/json.ts'
import { readRoute } from '#/navigator/routes.ts'
import { tabRoute } from '#/navigator/tabRoute.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { isTemplate } from '#/store/mainTemplate.ts'
import { writePrefString } from '#/store/preferences.ts'
import { type MainTemplate, type TabItem, tabsOf } from '#/store/template.ts'

/**
 * What the server sends takes the place of the present template, unless it has less to show. Returns whether it
 * did.
 */
export async function changeMainTemplate(template: MainTemplate): Promise<boolean> {
  const { template: present } = appGlobals
  // True only when the present template passes the test and the new one fails it; if both fail,
  // the change is not blocked.
  const lacks = (shows: (template: MainTemplate) => boolean) => shows(present) && !shows(template)
  if (!isTemplate(template) || lacks(hasHomePage) || lacks(leadsSomewhere)) return false
  // Set before the write is awaited, so code running meanwhile already reads the new template.
  appGlobals.template = template
  await writePrefString('mainTemplate', JSON.stringify(template))
  return true
}

const hasHomePage = ({ home }: MainTemplate) => isRecord(home)
const leadsSomewhere = (template: MainTemplate) => tabsOf(template).some(isKnown)

function isKnown({ url }: TabItem) {
  const { name, args } = tabRoute(url)
  return readRoute(name, args) !== undefined
}
