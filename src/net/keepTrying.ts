import { onConnected } from './onConnected.ts'
import { isRetryable } from './RequestFailure.ts'

const firstPause = 5000
const longestPause = 60_000

const neverClosed = new AbortController().signal

/**
 * Loads what the user has no way to ask for: when no reply came it tries again, as soon as the network
 * returns and after ever longer pauses. It ends with what came, with a refusal or when `closed` aborts.
 */
export async function keepTrying<Data>(load: () => Promise<Data>, closed = neverClosed): Promise<Data> {
  for (let pause = firstPause; ; pause = Math.min(2 * pause, longestPause)) {
    try {
      return await load()
    } catch (error) {
      if (!isRetryable(error) || !(await hasNextChance(pause, closed))) throw error
    }
  }
}

/** `keepTrying` for a `LoadedValue`, which may load anew meanwhile: each load ends the tries of the one before. */
export function keepTryingNewest<Data>(load: () => Promise<Data>, closed: AbortSignal): () => Promise<Data> {
  let newest = new AbortController()
  return () => {
    newest.abort()
    newest = new AbortController()
    return keepTrying(load, AbortSignal.any([closed, newest.signal]))
  }
}

/** Waits until it makes sense to try again; returns false when `closed` aborts before. */
async function hasNextChance(pause: number, closed: AbortSignal): Promise<boolean> {
  if (closed.aborted) return false
  await new Promise<void>((resolve) => {
    const goOn = () => {
      clearTimeout(timer)
      stopListening()
      resolve()
    }
    const timer = setTimeout(goOn, pause)
    const stopListening = onConnected(goOn)
    closed.addEventListener('abort', goOn, { once: true })
  })
  return !closed.aborted
}
