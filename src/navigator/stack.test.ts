/*
 * Runs the one shared navigator stack through opening, closing, replacing and going back, and
 * reads the outcome as the list of open names. The stack belongs to its module and outlives a
 * test, so its entries are set back first and a page named /index is put at the bottom. An entry
 * that is closed but still leaving counts as gone in that list; what stays on screen is looked up
 * in the raw entries instead.
 */
import { beforeEach, expect, test } from 'vitest'
import type { Entry } from './Entry.ts'
import {
  goBack,
  isIndexRoute,
  navigatorContext,
  popRoute,
  popUntil,
  pushAnyRoute,
  pushView,
  replaceEntry,
  replaceRoute,
  resetToRoute,
} from './stack.ts'

const names = () => navigatorContext.open.map((entry) => entry.name ?? 'dialog')
const top = () => navigatorContext.top as Entry
const dialog = () => pushView(null, { seeThrough: true })

beforeEach(() => {
  navigatorContext.entries = []
  // The name itself serves as the view, since any view but undefined counts as a known page.
  navigatorContext.generateRoute = (name) => (name === '/unknown' ? undefined : name)
  pushView(null, { name: '/index' })
})

test('a closed page answers the code that opened it, whatever lies on it by then', async () => {
  const answer = pushAnyRoute('/address')
  const address = top()
  dialog()
  navigatorContext.close(address, 'home')
  // The address page is no longer among the open entries, so this call returns before it settles
  // anything and 'home' stands.
  navigatorContext.close(address, 'office')
  expect(await answer).toBe('home')
  expect(names()).toEqual(['/index', 'dialog'])
})

test('an unknown name opens nothing and fails', async () => {
  await expect(pushAnyRoute('/unknown')).rejects.toThrow('/unknown')
  // The view is looked up before anything closes, so the index page survives the failure. This one
  // throws at once, while the async `pushAnyRoute` rejects.
  expect(() => replaceRoute('/unknown' as '/index')).toThrow()
  expect(names()).toEqual(['/index'])
})

test('the back key closes one entry at a time, and the last page stays', () => {
  void pushAnyRoute('/a')
  dialog()
  // A handler that answers true uses the key up: `goBack` returns true and all three entries stay
  // until `refuse` takes the handler away.
  const refuse = top().onBack(() => true)
  expect([goBack(), names().length]).toEqual([true, 3])
  refuse()
  expect([goBack(), goBack(), goBack()]).toEqual([true, true, false])
  popRoute()
  expect(names()).toEqual(['/index'])
})

test('the last page stays even when a dialog lies on it', () => {
  const index = top()
  dialog()
  navigatorContext.close(index)
  expect(names()).toEqual(['/index', 'dialog'])
})

test('a page is replaced together with its dialogs', () => {
  void pushAnyRoute('/cart')
  dialog()
  replaceRoute('/mallPayResultPage')
  expect(names()).toEqual(['/index', '/mallPayResultPage'])
})

test('a page is replaced in its place, whatever has been opened over it', () => {
  void pushAnyRoute('/cart')
  const cart = top()
  dialog()
  void pushAnyRoute('/message')
  // Of index, cart, dialog and message, the cart and its dialog close, and the new page moves from
  // the end to just below the message. The second call no longer finds the cart and does nothing.
  replaceEntry(cart, '/mallPayResultPage')
  replaceEntry(cart, '/mallPayResultPage')
  expect(names()).toEqual(['/index', '/mallPayResultPage', '/message'])
})

test('what stays on top is never covered, and nobody else closes it', () => {
  const update = pushView(null, { seeThrough: true, staysOnTop: true })
  const isOnTop = () => top() === update
  pushView(null, { name: '/address' })
  dialog()
  expect(isOnTop()).toBe(true)
  // The key counts as handled, so true comes back although nothing closes. `popRoute` passes over
  // the update and takes the dialog below it.
  expect(goBack()).toBe(true)
  popRoute()
  expect(names()).toEqual(['/index', '/address', 'dialog'])
  popUntil(isIndexRoute)
  resetToRoute('/index')
  expect(names()).toEqual(['/index', 'dialog'])
  navigatorContext.close(update as Entry)
  expect(isOnTop()).toBe(false)
})

test('a replaced page stays on screen until the new one has come in', () => {
  const start = top()
  navigatorContext.finishMove(start)
  resetToRoute('/basicHome')
  expect(navigatorContext.entries).toContain(start)
  // The new page at index 1 is now the lowest in sight, so the leaving one at index 0 is dropped.
  navigatorContext.finishMove(top())
  expect(navigatorContext.entries).not.toContain(start)
  navigatorContext.finishMove(start)
  expect(names(), 'both moves have ended in one frame').toEqual(['/basicHome'])
})

test('pages and dialogs above the index page close together', () => {
  for (const name of ['/loginSecond', '/loginCode']) void pushAnyRoute(name)
  dialog()
  popUntil(isIndexRoute)
  expect(names()).toEqual(['/index'])
})
