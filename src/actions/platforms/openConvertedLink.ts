import { openFetchedLink } from '#/actions/links/openFetchedLink.ts'
import { openLinkWithTitle } from '#/bridge/openLink.ts'

/**
 * Has the server make a link that carries the user's rebate, and opens it. `convert` returns "" when there is none.
 * Returns whether there was one.
 */
export function openConvertedLink(convert: () => Promise<string>, noLinkText = '转链失败，请稍后再试') {
  return openFetchedLink(
    async () => {
      const link = await convert()
      return link && (() => openLinkWithTitle(link))
    },
    { noLinkText },
  )
}
