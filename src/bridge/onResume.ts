import { App } from '@capacitor/app'

/** Runs whenever the user comes back to the application, until the page closes. */
export function onResume(closed: AbortSignal, run: () => unknown) {
  const listener = App.addListener('resume', () => void run())
  closed.addEventListener('abort', async () => (await listener).remove())
}
