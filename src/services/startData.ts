import { onResume } from '#/bridge/onResume.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { onConnected } from '#/net/onConnected.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import type { PageProperty } from '#/store/template.ts'
import { appService } from './AppService.ts'
import { userService } from './account/UserService.ts'
import { contentService } from './ContentService.ts'
import { changeMainTemplate } from './changeMainTemplate.ts'

const refreshTemplate = insistOnceItRuns(refreshMainTemplate)
const refreshConfig = insistOnceItRuns(appService.fetchAppConfig)
/** Without these there is no first page. */
const neededFirst = [refreshTemplate, refreshConfig]
/** These may arrive while the user looks at it, so each is asked for until it comes. */
const neededLater = [appService.fetchPointAlias, userService.loadCurrentUser, refreshDetailPage].map(
  (load: StartRequest) => () => keepTrying(load),
)

/** With a template that the phone has kept, the start does not try again by itself. */
function insistOnceItRuns(load: StartRequest): StartRequest {
  return () => (appGlobals.hasMainTemplate ? keepTrying(load) : load())
}

const pauseBetweenTries = 4000
let nextTry: ReturnType<typeof setTimeout> | undefined

/**
 * Loads what the first page needs. With a template that the phone has kept the start goes on at once, and
 * what the server says arrives later; without one the server is asked again every few seconds.
 */
export async function initAppData() {
  for (const request of neededLater) void ask(request)
  const first = Promise.all(neededFirst.map(ask))
  if (!appGlobals.hasMainTemplate) await first
  appGlobals.startHasFailed = !appGlobals.hasMainTemplate
  clearTimeout(nextTry)
  if (appGlobals.startHasFailed) nextTry = setTimeout(initAppData, pauseBetweenTries)
  // It may have been sent before there was a template, and not try again by itself.
  else void askOnceMore(refreshConfig)
}

/** What has not arrived is asked for again when the network returns or the user comes back. */
export function watchStart() {
  onConnected(completeStart)
  onResume(new AbortController().signal, completeStart)
}

function completeStart() {
  for (const request of [...neededFirst, ...neededLater]) void askOnceMore(request)
}

/** What is still on its way may have been sent without a network, so it is waited for: if it fails, it is sent again. */
async function askOnceMore(request: StartRequest) {
  await asked.get(request)
  await ask(request)
}

type StartRequest = () => Promise<unknown>

/** The requests that have brought something, or are on their way to it. */
const asked = new Map<StartRequest, Promise<unknown>>()

/** Asks for something until it has come once. What does not arrive leaves the present state as it is. */
function ask(request: StartRequest): Promise<unknown> {
  const running = asked.get(request) ?? request().catch(() => void asked.delete(request))
  asked.set(request, running)
  return running
}

/** The operator may have changed the template since the application was started. Several that wait ask once. */
export async function askForNewerTemplate() {
  const last = asked.get(refreshTemplate)
  await last
  if (asked.get(refreshTemplate) === last) asked.delete(refreshTemplate)
  await ask(refreshTemplate)
}

async function refreshMainTemplate() {
  const template = await contentService.fetchUsedDiyTemplate(__APP_VERSION__)
  const isUsed = template && (await changeMainTemplate(template))
  // Another try would bring the same.
  if (!isUsed) throw new RequestFailure('', 1)
}

async function refreshDetailPage() {
  appGlobals.detailPage = await contentService.fetchHomeDiyPage()
}

/** The layout of the home page or of the user's own page, once there is a template: empty where that has none. */
export function templatePage(page: 'home' | 'user'): PageProperty | undefined {
  return appGlobals.hasMainTemplate ? (appGlobals.template[page] ?? {}) : undefined
}

export async function loadTemplatePage(page: 'home' | 'user'): Promise<PageProperty> {
  if (!appGlobals.hasMainTemplate) await initAppData()
  const property = templatePage(page)
  if (!property) throw new RequestFailure()
  return property
}
