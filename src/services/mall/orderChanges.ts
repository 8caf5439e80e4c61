const orders = new EventTarget()

/**
 * For a request that changes an order: pages that show orders then load them again. They do so whatever it
 * brought, since a request without a reply may have gone through.
 */
export async function announceOrderChange<Data>(request: Promise<Data>): Promise<Data> {
  let isDone = false
  try {
    const data = await request
    isDone = true
    return data
  } finally {
    tellOrderChange(isDone)
  }
}

/** For a change that no request has made, such as money that has arrived. */
export function tellOrderChange(isCertain = true) {
  orders.dispatchEvent(new CustomEvent('change', { detail: isCertain }))
}

/** Runs after each change of an order until the page closes; told whether the change is certain. */
export function onOrderChange(closed: AbortSignal, reload: (isCertain: boolean) => void) {
  const hear = (event: Event) => reload((event as CustomEvent<boolean>).detail)
  orders.addEventListener('change', hear, { signal: closed })
}
