/*
 * Looks the link type up in a table, then either lets the entry open the link itself or has the
 * server convert it first. A failure on either way ends in the log and does not reach the caller.
 */
import { isBlankOrNullText } from '#/lib/texts.ts'
import { appLog } from '#/net/appLog.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { type ActivityLinkOptions, linkTypes } from './linkTypes.ts'

/** Opens a link that the operator has set. A type that nobody knows opens nothing. */
export async function openActivityLink(linkType: unknown, link: string, options: ActivityLinkOptions = {}) {
  // Null, undefined and an empty text count as type 0.
  const type = linkTypes[toDoubleOr(linkType || 0, -1)]
  if (!type) return
  try {
    if ('open' in type) {
      // Awaited, so that a rejection lands in the catch below.
      if (!isBlankOrNullText(link)) await type.open(link, options)
    } else if (type.needsNoLink || !isBlankOrNullText(link)) {
      const { openConvertedActivity } = await import('./activityConversions.ts')
      await openConvertedActivity(type, link, options)
    }
  } catch (error) {
    appLog('activity link', linkType, link, error)
  }
}
