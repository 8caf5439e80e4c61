import { Network } from '@capacitor/network'

/** Requests that are sent at the very moment of the event are still lost. */
const settling = 300

const waiting = new Set<() => void>()

// One listener for all, from the start: adding one takes a moment, in which the connection may return.
void Network.addListener('networkStatusChange', ({ connected }) => {
  if (connected) setTimeout(runWaiting, settling)
})

function runWaiting() {
  for (const run of [...waiting]) run()
}

/** Runs an action each time the connection returns, until the returned function ends that. */
export function onConnected(run: () => void): () => void {
  waiting.add(run)
  return () => void waiting.delete(run)
}
