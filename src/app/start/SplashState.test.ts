/*
 * Calls for the index page twice in a row and compares the open entries of the stack with the
 * entry that the first call left on top.
 */
import { expect, test } from 'vitest'
import { navigatorContext, pushView } from '#/navigator/stack.ts'
import { SplashState } from './SplashState.ts'

test('a tap on the ring just before it runs out opens one index page', () => {
  navigatorContext.generateRoute = () => null
  pushView(null, { name: '/' })
  const state = new SplashState(new AbortController().signal)
  state.replaceWithIndexPage()
  const indexPage = navigatorContext.top
  state.replaceWithIndexPage()
  expect(navigatorContext.open).toEqual([indexPage])
})
