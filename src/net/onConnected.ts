import { Network } from '@capacitor/network'

/** Runs an action each time the connection returns, until the answered function ends that. */
export function onConnected(run: () => void): () => void {
  const listener = Network.addListener('networkStatusChange', ({ connected }) => connected && run())
  return () => void listener.then((handle) => handle.remove())
}
