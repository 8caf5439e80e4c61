import type { Route } from '@playwright/test'

/** A reply that comes when the test says so. */
export function heldReply(reply: (route: Route) => Promise<void>) {
  const { promise, resolve } = Promise.withResolvers<void>()
  return { release: resolve, reply: (route: Route) => promise.then(() => reply(route)) }
}
