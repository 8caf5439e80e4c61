import { networkFailure } from '#/net/RequestFailure.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Says what has failed where there is no reason to tell. */
export function tellFailure(what: string) {
  return (reason: string) => showToast(reason === networkFailure ? what : reason)
}
