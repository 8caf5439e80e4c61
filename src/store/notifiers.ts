import { action, makeAutoObservable, reaction } from 'mobx'

/** Tells open pages that what they show has changed somewhere else, so that they load it anew. */
class ChangeNotifier {
  /** How many changes there have been. */
  count = 0
  #isLastCertain = true

  constructor() {
    makeAutoObservable(this)
  }

  /** After a request without a reply it is not certain that anything has changed. */
  notify(isCertain = true) {
    this.#isLastCertain = isCertain
    this.count++
  }

  /** Sends a request that makes a change. Also where it fails, since it may have gone through without a reply. */
  async notifyAfter<Data>(request: Promise<Data>): Promise<Data> {
    let isDone = false
    try {
      const data = await request
      isDone = true
      return data
    } finally {
      this.notify(isDone)
    }
  }

  /** Runs after each change until the page closes. */
  onChange(closed: AbortSignal, reload: (isCertain: boolean) => unknown) {
    reaction(
      () => this.count,
      () => void reload(this.#isLastCertain),
      { signal: closed },
    )
  }
}

/** For whatever belongs to the user: after a login and after each change, except of the mall's orders. */
export const userRefreshNotifier = new ChangeNotifier()

export const mallOrderNotifier = new ChangeNotifier()

export const priceAlertNotifier = new ChangeNotifier()

/** A payment changes orders as well as money and points. */
export const notifyPayment = action(() => {
  mallOrderNotifier.notify()
  userRefreshNotifier.notify()
})

/** Runs until the page closes whenever the user may have more or less money or points than before. */
export function onWealthChange(closed: AbortSignal, reload: () => unknown) {
  reaction(
    () => mallOrderNotifier.count + userRefreshNotifier.count,
    () => void reload(),
    { signal: closed },
  )
}
