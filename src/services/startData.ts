import { App } from '@capacitor/app'
import { Network } from '@capacitor/network'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { readPrefString, writePrefString } from '#/store/preferences.ts'
import { type MainTemplate, type PageProperty, tabsOf } from '#/store/template.ts'
import { appService } from './AppService.ts'
import { contentService } from './ContentService.ts'

/**
 * Brings what the first page needs. With a template that the phone has kept the start goes on at once,
 * and what the server says arrives later. Fails when there is no template in the end.
 */
export async function initAppData() {
  const kept = await loadCachedMainTemplate()
  if (!appGlobals.hasMainTemplate) appGlobals.template = kept
  const refreshed = refreshStartData()
  if (!appGlobals.hasMainTemplate) await refreshed
  if (!appGlobals.hasMainTemplate) throw new Error('There is no page template')
}

/** A start to which something is missing goes on when the network returns or the user comes back. */
export async function watchStart() {
  await Network.addListener('networkStatusChange', ({ connected }) => connected && void completeStart())
  await App.addListener('resume', completeStart)
}

async function completeStart() {
  await refreshing
  if (!appGlobals.hasStartData) await refreshStartData()
}

let refreshing: Promise<unknown> | undefined

/** Asks the server for everything at once. What does not arrive leaves the present state as it is. */
function refreshStartData() {
  refreshing ??= Promise.allSettled([
    refreshMainTemplate(),
    appService.fetchAppConfig(),
    appService.fetchPointAlias(),
    userService.loadCurrentUser(),
    refreshDetailPage(),
  ]).finally(() => {
    refreshing = undefined
  })
  return refreshing
}

async function refreshMainTemplate() {
  const reply = await contentService.fetchUsedDiyTemplate(__APP_VERSION__)
  if (reply?.code !== 0 || !isTemplate(reply.data)) return
  appGlobals.template = reply.data
  await saveMainTemplate(reply.data)
}

async function refreshDetailPage() {
  const page = await contentService.fetchHomeDiyPage()
  if (page) appGlobals.detailPage = page
}

async function saveMainTemplate(template: MainTemplate) {
  await writePrefString('mainTemplate', JSON.stringify(template))
}

async function loadCachedMainTemplate(): Promise<MainTemplate> {
  try {
    const template: unknown = JSON.parse(await readPrefString('mainTemplate'))
    return isTemplate(template) ? template : {}
  } catch {
    return {}
  }
}

/** Without tabs there is nothing to open, whatever else it says. */
function isTemplate(value: unknown): value is MainTemplate {
  return typeof value === 'object' && value !== null && tabsOf(value).length > 0
}

/** The layout of the home tab. */
export async function loadHomeTemplate(): Promise<PageProperty | undefined> {
  if (!appGlobals.hasMainTemplate) await initAppData()
  return appGlobals.template.home
}
