import type { Entry } from '#/navigator/Entry.ts'
import { navigatorContext } from '#/navigator/stack.ts'

/** Asks the user something, but not while the same question lies on top: a quick tap may come twice. */
export function oneOnTop<Details extends unknown[], Answer>(ask: (...details: Details) => Promise<Answer>) {
  let shown: Entry | undefined
  return async (...details: Details): Promise<Answer | undefined> => {
    if (shown && shown === navigatorContext.top) return undefined
    const answer = ask(...details)
    shown = navigatorContext.top
    return answer
  }
}
