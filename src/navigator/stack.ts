import { action, computed, makeObservable, observableShallow } from 'mobx'
import type { ReactNode } from 'react'
import { Entry, type EntryOptions, type RouteArguments } from './Entry.ts'
import type { ArgumentsOf, RouteName } from './routes.ts'

type RouteGenerator = (name: string, args: RouteArguments) => ReactNode | undefined

/**
 * The one stack of the application. Pages open each other by route name; `generateRoute`, which the application
 * sets when it starts, gives the view of a name.
 */
class NavigatorStack {
  entries: Entry[] = []
  /** How often something has come to lie over a page, or gone from there, and when it did so last. */
  changes = 0
  changedAt = 0
  generateRoute: RouteGenerator = () => undefined

  constructor() {
    makeObservable(this, {
      entries: observableShallow,
      open: computed,
      lowestInSight: computed,
      close: action,
      finishMove: action,
    })
  }

  /** What is no entry tells by itself that it has come or gone. */
  noteChange() {
    this.changes++
    this.changedAt = performance.now()
  }

  get open(): Entry[] {
    return this.entries.filter((entry) => !entry.leaving)
  }

  get top(): Entry | undefined {
    return this.open.at(-1)
  }

  /** The newest page, whatever dialogs lie over it. */
  get topPage(): Entry | undefined {
    return this.open.findLast((entry) => !entry.seeThrough)
  }

  /** What the user and the application can close: all but what stays on top. */
  get passing(): Entry[] {
    return this.open.filter((entry) => !entry.staysOnTop)
  }

  /** The place of the newest page that is fully on screen: it hides all that lies below. */
  get lowestInSight(): number {
    return this.entries.findLastIndex((entry) => entry.arrived && !entry.seeThrough && !entry.leaving)
  }

  /** Closes exactly this entry, wherever it lies. The last page is never closed. */
  close(entry: Entry, result?: unknown) {
    const { open } = this
    const isLastPage = !entry.seeThrough && open.filter((other) => !other.seeThrough).length < 2
    if (isLastPage || !open.includes(entry)) return
    this.noteChange()
    entry.leaving = true
    entry.settle(result)
    this.dropHidden()
  }

  /** The way in or out of an entry is over. */
  finishMove(entry: Entry) {
    if (entry.leaving) this.entries = this.entries.filter((other) => other !== entry)
    else entry.arrived = true
    this.dropHidden()
  }

  /** A closed entry stays on screen until it has moved out, or until a newer page hides it. */
  private dropHidden() {
    const { entries, lowestInSight } = this
    const kept = entries.filter((entry, index) => !entry.leaving || index > lowestInSight)
    if (kept.length < entries.length) this.entries = kept
  }
}

export const navigatorContext = new NavigatorStack()

/** Opens a view of its own: a dialog, a sheet, or a page without a route name. */
export function pushView<Result>(view: ReactNode, options?: EntryOptions): Entry<Result> {
  const entry = new Entry<Result>(view, options)
  navigatorContext.noteChange()
  const { entries } = navigatorContext
  const firstOnTop = entries.findIndex((other) => other.staysOnTop && !other.leaving)
  entries.splice(firstOnTop < 0 || entry.staysOnTop ? entries.length : firstOnTop, 0, entry as Entry)
  return entry
}

/** What follows a name. A page that needs nothing can be opened without arguments. */
type Opening<Name extends RouteName> =
  Partial<ArgumentsOf<Name>> extends ArgumentsOf<Name>
    ? [args?: ArgumentsOf<Name>, options?: EntryOptions]
    : [args: ArgumentsOf<Name>, options?: EntryOptions]

/** Opens a page by its route name and waits for the result with which it closes. */
export function pushNamedRoute<Name extends RouteName>(name: Name, ...opening: Opening<Name>) {
  const [args, options] = opening as [RouteArguments?, EntryOptions?]
  return pushAnyRoute(name, args, options)
}

/** Opens a page whose name is only known at run time, such as a link of the server. It fails without such a page. */
export async function pushAnyRoute(
  name: string,
  args: RouteArguments = {},
  options?: EntryOptions,
): Promise<unknown> {
  return pushPage(name, args, options).closed
}

function pushPage(name: string, args: RouteArguments, options?: EntryOptions): Entry {
  const view = navigatorContext.generateRoute(name, args)
  if (view === undefined) throw new Error(`There is no page named ${name}`)
  return pushView(view, { name, args, ...options })
}

/** Puts a page in the place of the newest one and of the dialogs that lie on that. */
export function replaceRoute<Name extends RouteName>(name: Name, args?: ArgumentsOf<Name>) {
  const { passing } = navigatorContext
  openInPlaceOf(passing.slice(passing.findLastIndex((entry) => !entry.seeThrough)), name, args)
}

/** Puts a page in the place of exactly this one, wherever that lies by now. Does nothing when it has closed. */
export const replaceEntry = action(
  <Name extends RouteName>(replaced: Entry, name: Name, args?: ArgumentsOf<Name>) => {
    const { passing } = navigatorContext
    const from = passing.indexOf(replaced)
    if (from < 0) return
    const pageAbove = passing.slice(from + 1).find((entry) => !entry.seeThrough)
    const page = openInPlaceOf(passing.slice(from, pageAbove && passing.indexOf(pageAbove)), name, args)
    if (!pageAbove) return
    const { entries } = navigatorContext
    entries.splice(entries.indexOf(page), 1)
    entries.splice(entries.indexOf(pageAbove), 0, page)
  },
)

/** Makes a page the only one. */
export function resetToRoute<Name extends RouteName>(name: Name, args?: ArgumentsOf<Name>) {
  openInPlaceOf(navigatorContext.passing, name, args)
}

const openInPlaceOf = action((replaced: Entry[], name: string, args: RouteArguments = {}) => {
  const page = pushPage(name, args, { transition: 'fade' })
  for (const entry of replaced) navigatorContext.close(entry)
  return page
})

/** Closes the top entry, whatever it is. Code that closes after an await closes its own entry instead. */
export function popRoute(result?: unknown) {
  const newest = navigatorContext.passing.at(-1)
  if (newest) navigatorContext.close(newest, result)
}

/** Closes all entries above the newest one that fulfils the test; without one, all but the first page. */
export const popUntil = action((test: (entry: Entry) => boolean) => {
  const { passing } = navigatorContext
  const kept = Math.max(passing.findLastIndex(test), 0)
  for (const entry of passing.slice(kept + 1)) navigatorContext.close(entry)
})

/** Closes a page together with whatever has come to lie over it; does nothing once it has closed. */
export const closeWithAllAbove = action((entry: Entry, result?: unknown) => {
  const { passing } = navigatorContext
  const from = passing.indexOf(entry)
  if (from < 0) return
  for (const above of passing.slice(from + 1)) navigatorContext.close(above)
  navigatorContext.close(entry, result)
})

export function isIndexRoute(entry: Entry): boolean {
  return entry.name?.startsWith('/index') ?? false
}

/**
 * The back key of the phone, the back button of the browser and the swipe from the edge.
 * The top entry may refuse it or handle it, else it closes. Returns false when it was the last one.
 */
export function goBack(): boolean {
  const { top } = navigatorContext
  if (!top || top.staysOnTop || top.handlesBack()) return true
  if (navigatorContext.open.length < 2) return false
  navigatorContext.close(top)
  return true
}
