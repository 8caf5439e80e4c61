import { autorun } from 'mobx'
import type { RouteArguments } from './Entry.ts'
import { goBack, navigatorContext, pushAnyRoute } from './stack.ts'

/** Reads `#/listRanking?showArrowBack=true`. All values are texts here; `routes` says what they are. */
export function parseAddress(hash: string): { name: string; args: RouteArguments } {
  const [name = '', query = ''] = hash.replace(/^#/, '').split('?')
  return { name, args: Object.fromEntries(new URLSearchParams(query)) }
}

/** The page that the address asks for while the application starts, until it has been opened. */
let requestedAddress = ''
let isStarting = true

/** Browsers keep about fifty entries; deeper stacks share the last one. */
const deepest = 40

/** The place in the browser's history: 0 is the floor below the first page, then one for each open entry. */
let depth = 0

/** On the way to another place in the history, until the browser reports that it has arrived. */
let isTravelling = false

/**
 * Ties the browser's history to the stack: each open page or dialog has an entry there, whose state
 * is its depth. Whatever the buttons of the browser do counts as one press of the back key; after
 * that the history is brought to where the stack is.
 */
export function startAddressBar() {
  requestedAddress = location.hash
  if (typeof history.state !== 'number') history.replaceState(0, '')
  depth = history.state
  window.addEventListener('popstate', (event) => {
    if (event.state === null) {
      // An address typed by hand: a new entry without a state.
      history.replaceState(++depth, '')
      if (!isStarting) return void openAddress(location.hash)
      requestedAddress = location.hash
      return followStack()
    }
    const isBack = !isTravelling && event.state < depth
    isTravelling = false
    depth = event.state
    if (isBack && !goBack()) history.back()
    else followStack()
  })
  autorun(followStack, { scheduler: (run) => setTimeout(run) })
}

function followStack() {
  const wanted = Math.min(navigatorContext.open.length, deepest)
  const address = requestedAddress || currentAddress()
  if (isTravelling) return
  if (depth > wanted) {
    isTravelling = true
    history.go(wanted - depth)
    return
  }
  while (depth < wanted) history.pushState(++depth, '', address)
  if (location.hash !== address) history.replaceState(depth, '', address)
}

function currentAddress(): string {
  const page = navigatorContext.open.findLast((entry) => entry.name)
  return page?.address ?? `#${page?.name ?? '/'}`
}

/** Opens the page that the address asked for on top of the index page, once. */
export async function openRequestedAddress() {
  const address = requestedAddress
  forgetRequestedAddress()
  await openAddress(address)
}

/** For a start that does not lead to the index page. */
export function forgetRequestedAddress() {
  requestedAddress = ''
  isStarting = false
}

async function openAddress(address: string) {
  const { name, args } = parseAddress(address)
  const isStartPage = ['', '/', '/index'].includes(name)
  if (isStartPage || navigatorContext.generateRoute(name, args) === undefined) followStack()
  else await pushAnyRoute(name, args, { address })
}
