import { appGlobals } from '#/store/appGlobals.ts'
import { readPrefString, writePrefString } from '#/store/preferences.ts'
import type { MainTemplate, PageProperty } from '#/store/template.ts'
import { appService } from './AppService.ts'
import { contentService } from './ContentService.ts'

/**
 * Brings what the first page needs: the template at once when the phone has kept one, else from the
 * server. Fails when there is no template in the end, so that the start can be tried again.
 */
export async function initAppData() {
  const cached = await loadCachedMainTemplate()
  if (cached) {
    appGlobals.template = cached
    void refreshMainTemplate()
  } else {
    await refreshMainTemplate()
  }
  const [detailPage] = await Promise.all([
    contentService.fetchHomeDiyPage(),
    appService.fetchAppConfig(),
    appService.fetchPointAlias(),
  ])
  appGlobals.detailPage = detailPage ?? appGlobals.detailPage
  if (!appGlobals.hasMainTemplate) throw new Error('There is no page template')
}

/** A reply that is no template leaves the present one in memory and on the phone. */
export async function refreshMainTemplate() {
  const reply = await contentService.fetchUsedDiyTemplate(__APP_VERSION__)
  if (reply?.code !== 0 || !isFilledMap(reply.data)) return
  appGlobals.template = reply.data
  await saveMainTemplate(reply.data)
}

async function saveMainTemplate(template: MainTemplate) {
  await writePrefString('mainTemplate', JSON.stringify(template))
}

async function loadCachedMainTemplate(): Promise<MainTemplate | undefined> {
  try {
    const template: unknown = JSON.parse(await readPrefString('mainTemplate'))
    return isFilledMap(template) ? template : undefined
  } catch {
    return undefined
  }
}

function isFilledMap(value: unknown): value is MainTemplate {
  return typeof value === 'object' && value !== null && !Array.isArray(value) && Object.keys(value).length > 0
}

/** The layout of the home tab. */
export async function loadHomeTemplate(): Promise<PageProperty | undefined> {
  if (!appGlobals.hasMainTemplate) await initAppData()
  return appGlobals.template.home
}
