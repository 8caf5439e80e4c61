const orders = new EventTarget()

/**
 * For a request that changes an order: pages that show orders then load them again. They do so whatever it
 * brought, since a request without a reply may have gone through.
 */
export async function announceOrderChange<Data>(request: Promise<Data>): Promise<Data> {
  try {
    return await request
  } finally {
    tellOrderChange()
  }
}

/** For a change that no request has made, such as money that has arrived. */
export function tellOrderChange() {
  orders.dispatchEvent(new Event('change'))
}

/** Runs after each change of an order until the page closes. */
export function onOrderChange(closed: AbortSignal, reload: () => void) {
  orders.addEventListener('change', reload, { signal: closed })
}
