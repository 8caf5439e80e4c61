import { copyText } from '#/actions/share/copyText.ts'
import { showToast } from '#/ui/showToast.tsx'
import { activityLinkCache } from './activityLinkCache.ts'
import { linkTypes } from './linkTypes.ts'
import { type LinkItem, openDiyLinkWithLogin } from './openDiyLink.ts'

/** Where the share word goes in a text. */
const place = '#pwd#'

/** Copies the text with the share word of a link in it, or that word alone. */
export async function copyShareWord(item: LinkItem, text = place) {
  if (!text.includes(place)) return copyText(text)
  const word = await findShareWord(item)
  if (word) await copyText(text.replaceAll(place, () => word))
  else if (word === '') showToast('该活动没有口令')
}

/** Returns "" for a link without a share word, undefined when the server failed, which has shown a message. */
async function findShareWord(item: LinkItem): Promise<string | undefined> {
  const { linkType = 0, url = '' } = item
  const type = linkTypes[linkType]
  if (!type || !('hasShareWord' in type)) return ''
  const known = () => activityLinkCache.get(`${linkType}_${url}`)?.pwd
  if (!known()) await openDiyLinkWithLogin(item, { openAfterFetch: false })
  return known()
}
