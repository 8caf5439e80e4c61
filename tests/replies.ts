import type { Route } from './test.ts'

// Ways to answer a request in place of the sandbox.

/** A reply that comes when the test says so. */
export function heldReply(reply: (route: Route) => Promise<void>) {
  const { promise, resolve } = Promise.withResolvers<void>()
  return { release: resolve, reply: (route: Route) => promise.then(() => reply(route)) }
}

/** The request does not get through. */
export const noAnswer = (route: Route) => route.abort()

/** The server does what it is asked, but its reply gets lost. */
export async function loseReply(route: Route) {
  await route.fetch()
  await route.abort()
}

/** As a gateway answers whose token no longer counts. */
export const refuseToken = (route: Route) => route.fulfill({ status: 401, body: '' })

/** The server refuses, for a reason or without a word. */
export const refuse =
  (msg = '') =>
  (route: Route) =>
    route.fulfill({ json: { code: 1, msg } })
