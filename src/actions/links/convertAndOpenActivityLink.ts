/*
 * Looks up an activity by the id in a tile's link and opens it with the conversion that its
 * `terrace` selects. Lookup and conversion together form the one fetch given to `openFetchedLink`,
 * which gets back an opener, or "" when there is nothing to open.
 */
import { openConvertedLink } from '#/actions/platforms/openConvertedLink.ts'
import { openWithPlatformAuth } from '#/actions/platforms/platformAuth.ts'
import { openDouyinAppLink, openLinkRedThemed, openVipAppLink } from '#/bridge/openLink.ts'
import { type ActivityMeeting, contentService } from '#/services/ContentService.ts'
import { douyinApi } from '#/services/platforms/DouyinApi.ts'
import { jdApi } from '#/services/platforms/JdApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { vipApi } from '#/services/platforms/VipApi.ts'
import { type LinkOpener, openFetchedLink } from './openFetchedLink.ts'

const noLinkText = '请稍后再试'

/** By the activity's `terrace`: fetches its links and returns a function that opens them. */
const conversions: Record<number, (activity: ActivityMeeting) => Promise<LinkOpener>> = {
  async 1({ activity_id = '' }) {
    // Not called yet: the link is made inside the callback of the authorisation, whereas the other
    // conversions fetch before they answer an opener.
    const makeLink = async () => (await taobaoApi.parseTaobaoActivity(activity_id)).click_url
    return () => openWithPlatformAuth('tb', () => openConvertedLink(makeLink, noLinkText))
  },
  async 2({ activity_url = '' }) {
    const { link } = await jdApi.fetchJdGoodsWord(activity_url)
    return link && (() => openLinkRedThemed(link))
  },
  async 5({ activity_url = '' }) {
    const { link, longLink } = await vipApi.fetchVipGoodsWord(activity_url)
    const anyLink = link || longLink
    // The fallback is the long link alone, even when the short one is opened.
    return anyLink && (() => openVipAppLink(anyLink, { fallbackUrl: longLink }))
  },
  async 9({ extra_activity_id = '', activity_id = '', activity_url = '' }) {
    const { deeplink, zlink } = await douyinApi.fetchDyBannerWord(
      extra_activity_id,
      activity_id,
      activity_url,
    )
    const anyLink = deeplink || zlink
    return anyLink && (() => openDouyinAppLink(anyLink, zlink))
  },
}

/** Opens an activity of the operator on the platform where it takes place. */
export async function convertAndOpenActivityLink(tile: { link?: string | number }) {
  const fetchLink = async () => {
    const activity = await contentService.fetchActivityMeeting(tile.link ?? '')
    // A missing `terrace` counts as 0, which has no entry, just like 3. The optional call then
    // gives undefined, and this becomes "".
    return (await conversions[activity.terrace ?? 0]?.(activity)) ?? ''
  }
  await openFetchedLink(fetchLink, { noLinkText })
}
