/** Runs an action every so often until the page closes. */
export function repeat(closed: AbortSignal, milliseconds: number, run: () => void) {
  const timer = setInterval(run, milliseconds)
  closed.addEventListener('abort', () => clearInterval(timer))
}

/** Waits; returns false when the page has closed meanwhile. */
export async function pause(closed: AbortSignal, milliseconds: number): Promise<boolean> {
  await new Promise((resolve) => setTimeout(resolve, milliseconds))
  return !closed.aborted
}
