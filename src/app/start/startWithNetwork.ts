import { Network } from '@capacitor/network'
import { appLog } from '#/net/appLog.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/**
 * Runs the start of a page now. A start that ends without a page template has failed: it runs again
 * each time that the network returns, for as long as the page is open.
 */
export function startWithNetwork(closed: AbortSignal, start: () => Promise<void>) {
  const run = () => start().catch((error) => appLog('start', error))
  let lastRun = run()
  const listener = Network.addListener('networkStatusChange', ({ connected }) => {
    if (!connected) return
    lastRun = lastRun.then(() => {
      if (!closed.aborted && !appGlobals.hasMainTemplate) return run()
    })
  })
  closed.addEventListener('abort', async () => (await listener).remove())
}
