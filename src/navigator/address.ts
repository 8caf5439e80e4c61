import { autorun } from 'mobx'
import type { RouteArguments } from './Entry.ts'
import { goBack, navigatorContext, pushNamedRoute } from './stack.ts'

/** Reads `#/listRanking?showArrowBack=true`; `true`, `false` and numbers become those values. */
export function parseAddress(hash: string): { name: string; args: RouteArguments } {
  const [name = '', query = ''] = hash.replace(/^#/, '').split('?')
  const args: RouteArguments = {}
  for (const [key, value] of new URLSearchParams(query)) args[key] = plainValue(value)
  return { name, args }
}

function plainValue(text: string): unknown {
  if (text === 'true' || text === 'false') return text === 'true'
  const number = Number(text)
  return text !== '' && String(number) === text && Number.isSafeInteger(number) ? number : text
}

/** The page that the address asked for when the application was loaded, until it has been opened. */
let requestedAddress = ''

/**
 * Ties the browser's history to the stack. The history always holds two entries, a floor and the
 * present page: going back lands on the floor, which stands for one press of the back key, and the
 * present page is put on top again. So no number of pushes, reloads or presses can tear them apart.
 */
export function startAddressBar(leaveApplication: () => void) {
  requestedAddress = location.hash
  if (history.state !== 'page') {
    history.replaceState('floor', '')
    history.pushState('page', '', location.href)
  }
  window.addEventListener('popstate', (event) => {
    if (event.state === 'page') return
    // An address typed by hand arrives here too, as a new entry without a state.
    const typed = event.state === null ? location.hash : ''
    history.pushState('page', '', typed || currentAddress())
    if (typed) void openAddress(typed)
    else if (!goBack()) leaveApplication()
  })
  autorun(() => {
    const address = currentAddress()
    if (!requestedAddress) history.replaceState('page', '', address)
  })
}

function currentAddress(): string {
  const page = navigatorContext.open.findLast((entry) => entry.name)
  return page?.address ?? `#${page?.name ?? '/'}`
}

/** Opens the page that the address asked for on top of the index page, once. */
export async function openRequestedAddress() {
  const address = requestedAddress
  requestedAddress = ''
  await openAddress(address)
}

async function openAddress(address: string) {
  const { name, args } = parseAddress(address)
  const isStartPage = ['', '/', '/index'].includes(name)
  if (isStartPage || navigatorContext.generateRoute(name, args) === undefined) {
    history.replaceState('page', '', currentAddress())
    return
  }
  await pushNamedRoute(name, args, address)
}
