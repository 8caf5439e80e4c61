/**
 * The links and share words that the server has made of activities in this run, by the type of the link, "_" and
 * the link. One that it could not make is missing, to be asked for again.
 */
export const activityLinkCache = new Map<string, { link: string; pwd: string }>()

export function keepActivityLink(key: string, link: string, pwd: string) {
  if (link || pwd) activityLinkCache.set(key, { link, pwd })
}
