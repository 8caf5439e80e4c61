/*
 * Wraps the conversion and the opening of a link in one callback and hands it to one of two
 * platform functions, chosen by whether the type brings a rebate.
 */
import { buyAtPlatform, openWithPlatformAuth } from '#/actions/platforms/platformAuth.ts'
import { activityConversions } from './activityConversions.ts'
import type { ActivityLinkOptions, ConvertedLinkType } from './linkTypes.ts'
import { openFetchedLink } from './openFetchedLink.ts'

/** Has the server convert a link and opens what comes back. */
export async function openConvertedActivity(
  type: ConvertedLinkType,
  link: string,
  options: ActivityLinkOptions,
) {
  const { convert, platform = '', bringsRebate, text, noLinkText } = type
  const { openAfterFetch } = options
  // Nothing is converted until this runs. An undefined text or flag falls back to the defaults of
  // openFetchedLink.
  const open = () =>
    openFetchedLink(() => activityConversions[convert](link, options), { text, noLinkText, openAfterFetch })
  await (bringsRebate ? buyAtPlatform : openWithPlatformAuth)(platform, open)
}
