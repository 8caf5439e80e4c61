import type { Route } from '@playwright/test'

/** A reply that comes when the test says so. */
export function heldReply(reply: (route: Route) => Promise<void>) {
  let release = () => {}
  const isReleased = new Promise<void>((resolve) => {
    release = resolve
  })
  return { release, reply: (route: Route) => isReleased.then(() => reply(route)) }
}
