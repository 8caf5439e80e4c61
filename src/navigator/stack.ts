import { action, makeObservable, observableShallow } from 'mobx'
import type { ReactNode } from 'react'
import { Entry, type EntryOptions, type RouteArguments } from './Entry.ts'

type RouteGenerator = (name: string, args: RouteArguments) => ReactNode | undefined

/**
 * The one stack of the application. Pages open each other by route name; which view a name
 * stands for is told by `generateRoute`, which the application sets when it starts.
 */
class NavigatorStack {
  entries: Entry[] = []
  generateRoute: RouteGenerator = () => undefined

  constructor() {
    makeObservable(this, { entries: observableShallow, add: action, close: action, remove: action })
  }

  get open(): Entry[] {
    return this.entries.filter((entry) => !entry.leaving)
  }

  get top(): Entry | undefined {
    return this.entries.findLast((entry) => !entry.leaving)
  }

  add(entry: Entry) {
    entry.arrived = !isAnimated(entry)
    this.entries.push(entry)
  }

  /** Closes exactly this entry, wherever it lies. The last page is never closed. */
  close(entry: Entry, result?: unknown) {
    if (entry.leaving || !this.entries.includes(entry) || this.open.length < 2) return
    const wasTop = entry === this.top
    entry.leaving = true
    if (!wasTop || !isAnimated(entry)) this.remove(entry)
    entry.settle(result)
  }

  /** Takes a closed entry off the screen. */
  remove(entry: Entry) {
    const index = this.entries.indexOf(entry)
    if (index >= 0) this.entries.splice(index, 1)
  }
}

export const navigatorContext = new NavigatorStack()

function isAnimated(entry: Entry) {
  const calm = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? true
  return entry.transition !== 'none' && !calm
}

/** Opens a view of its own: a dialog, a sheet, or a page without a route name. */
export function pushView<Result>(view: ReactNode, options?: EntryOptions): Entry<Result> {
  const entry = new Entry<Result>(view, options)
  navigatorContext.add(entry as Entry)
  return entry
}

function routeView(name: string, args: RouteArguments): ReactNode {
  const view = navigatorContext.generateRoute(name, args)
  if (view === undefined) throw new Error(`There is no page named ${name}`)
  return view
}

/** Opens a page by its route name and waits for the result with which it closes. */
export async function pushNamedRoute<Result>(
  name: string,
  args: RouteArguments = {},
  address?: string,
): Promise<Result | undefined> {
  return pushView<Result>(routeView(name, args), { name, args, address }).closed
}

/** Puts a page in the place of the one on top. */
export function replaceRoute(name: string, args: RouteArguments = {}) {
  const replaced = navigatorContext.top
  pushView(routeView(name, args), { name, args, transition: 'fade' })
  if (replaced) navigatorContext.close(replaced)
}

/** Makes a page the only one. */
export function resetToRoute(name: string, args: RouteArguments = {}) {
  const below = navigatorContext.open
  pushView(routeView(name, args), { name, args, transition: 'fade' })
  for (const entry of below) navigatorContext.close(entry)
}

/** Closes the top entry, whatever it is. Code that closes after an await closes its own entry instead. */
export function popRoute(result?: unknown) {
  if (navigatorContext.top) navigatorContext.close(navigatorContext.top, result)
}

/** Closes all entries above the newest one that fulfils the test; without one, all but the first page. */
export function popUntil(test: (entry: Entry) => boolean) {
  const { open } = navigatorContext
  const kept = Math.max(open.findLastIndex(test), 0)
  for (const entry of open.slice(kept + 1)) navigatorContext.close(entry)
}

export function isIndexRoute(entry: Entry): boolean {
  return entry.name?.startsWith('/index') ?? false
}

/**
 * The back key of the phone, the back button of the browser and the swipe from the edge.
 * The top entry may refuse it or handle it, else it closes. Answers false when it was the last one.
 */
export function goBack(): boolean {
  const { top } = navigatorContext
  if (!top || top.handlesBack()) return true
  if (navigatorContext.open.length < 2) return false
  navigatorContext.close(top)
  return true
}
