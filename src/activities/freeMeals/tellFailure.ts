import { RequestFailure } from '#/net/RequestFailure.ts'
import { showToast } from '#/ui/showToast.tsx'

/** For `askServer`: says what has failed where neither a reply nor a reason came. */
export function tellFailure(what: string) {
  return (reason: string, error: unknown) => {
    const { reason: given = '', code = undefined } = error instanceof RequestFailure ? error : {}
    showToast(given || code !== undefined ? reason : what)
  }
}
