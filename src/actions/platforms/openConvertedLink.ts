import { takeWayOut } from '#/actions/links/takeWayOut.ts'
import { openLinkWithTitle } from '#/bridge/openLink.ts'

/**
 * Has the server make a link that carries the user's rebate, and opens it. "" as its answer: there is none. Answers
 * whether there was one.
 */
export function openConvertedLink(convert: () => Promise<string>, noWay = '转链失败，请稍后再试') {
  return takeWayOut(
    async () => {
      const link = await convert()
      return link && (() => openLinkWithTitle(link))
    },
    { noWay },
  )
}
