import { RequestFailure } from '#/net/RequestFailure.ts'
import { showToast } from '#/ui/showToast.tsx'

/** For `askServer`: shows the server's reason, or `fallback` where neither a reply nor a reason came. */
export function showFailure(fallback: string) {
  return (reason: string, error: unknown) => {
    const { reason: given = '', code = undefined } = error instanceof RequestFailure ? error : {}
    showToast(given || code !== undefined ? reason : fallback)
  }
}
