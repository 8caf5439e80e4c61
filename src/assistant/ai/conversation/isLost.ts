import { pause } from '#/lib/timers.ts'
import type { Answer } from './Answer.ts'

/** How often, and after what pause, the server is asked for an answer that it is still writing. */
const mostChecks = 20
const pauseBetweenChecks = 3000

/**
 * Whether the server has nothing of an answer that has broken off, so that its question can be asked again. While
 * that can't be found out, the answer stays broken off. `refresh` completes it with what the server has kept.
 */
export async function isLost(answer: Answer, refresh: () => Promise<boolean>, session: AbortSignal) {
  answer.seek()
  let isKnown = await refresh()
  for (let checks = 0; answer.isBeingWritten && checks < mostChecks; checks++) {
    if (!(await pause(session, pauseBetweenChecks))) return false
    isKnown = await refresh()
  }
  if (answer.state === 'sought' && !isKnown) answer.breakOff()
  return answer.state === 'sought'
}
