import { openLinkWithTitle } from '#/bridge/openLink.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Has the server make a link that carries the user's rebate, and opens it. "" as its answer: there is none. */
export async function openConvertedLink(convert: () => Promise<string>) {
  const link = await askServer(convert)
  if (link) await openLinkWithTitle(link)
  else if (link === '') showToast('转链失败，请稍后再试')
}
