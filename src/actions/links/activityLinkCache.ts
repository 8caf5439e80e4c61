import { reaction } from 'mobx'
import { authorisations } from '#/actions/platforms/authorisePlatform.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/**
 * The links and share words that the server has made of activities, by the type of the link, "_" and the link. One
 * that it could not make is missing, to be asked for again.
 */
export const activityLinkCache = new Map<string, { link: string; pwd: string }>()

/** The addresses of pages with offers, by their templates. */
export const ratesUrlCache = new Map<string, string>()

export function keepActivityLink(key: string, link: string, pwd: string) {
  if (link || pwd) activityLinkCache.set(key, { link, pwd })
}

// They carry the rebate of the user for whom they were made, or none before that user has authorised the operator.
reaction(
  () => [appGlobals.userChanges, authorisations.count],
  () => {
    activityLinkCache.clear()
    ratesUrlCache.clear()
  },
)
