import { copyText } from '#/actions/share/copyText.ts'
import { showToast } from '#/ui/showToast.tsx'
import { activityLinkCache } from './activityLinkCache.ts'
import { type LinkItem, openDiyLinkWithLogin } from './openDiyLink.ts'

/** Stands in a text for the share word. */
const place = '#pwd#'

/** Activities of Taobao and goods of JD; other links have none. */
const typesWithWord = [2, 11]

/** Copies the text with the share word of a link in it, or that word alone. */
export async function copyShareWord(item: LinkItem, text = place) {
  if (!text.includes(place)) return copyText(text)
  const word = await findShareWord(item)
  if (word) await copyText(text.replaceAll(place, () => word))
  else if (word === '') showToast('该活动没有口令')
}

/** "" when the link has none; nothing when the user has been told why it did not come. */
async function findShareWord(item: LinkItem): Promise<string | undefined> {
  const { linkType = 0, url = '' } = item
  if (!typesWithWord.includes(linkType)) return ''
  const known = () => activityLinkCache.get(`${linkType}_${url}`)?.pwd
  if (!known()) await openDiyLinkWithLogin(item, { openAfterFetch: false })
  return known()
}
