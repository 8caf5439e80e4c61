import { openWithPlatformAuth } from '#/actions/platforms/platformAuth.ts'
import { openDouyinAppLink, openLinkRedThemed, openLinkWithTitle, openVipAppLink } from '#/bridge/openLink.ts'
import { type ActivityMeeting, contentService } from '#/services/ContentService.ts'
import { douyinApi } from '#/services/platforms/DouyinApi.ts'
import { jdApi } from '#/services/platforms/JdApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { vipApi } from '#/services/platforms/VipApi.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Fetches what a platform needs and answers with the way out, by the activity's `terrace`. */
const conversions: Record<number, (activity: ActivityMeeting) => Promise<() => unknown>> = {
  async 1({ activity_id = '' }) {
    return () => openWithPlatformAuth('tb', () => openActivityClickUrl(activity_id))
  },
  async 2({ activity_url = '' }) {
    const { link } = await jdApi.fetchJdGoodsWord(activity_url)
    return () => openLinkRedThemed(link)
  },
  async 5({ activity_url = '' }) {
    const { link, longLink } = await vipApi.fetchVipGoodsWord(activity_url)
    return () => openVipAppLink(link, { fallbackUrl: longLink })
  },
  async 9({ extra_activity_id = '', activity_id = '', activity_url = '' }) {
    const word = await douyinApi.fetchDyBannerWord(extra_activity_id, activity_id, activity_url)
    return () => openDouyinAppLink(word.deeplink, word.zlink)
  },
}

/** Opens an activity of the operator on the platform where it takes place. */
export async function convertAndOpenActivityLink(tile: { link?: string | number }) {
  const open = await askServer(async () => {
    const activity = await contentService.fetchActivityMeeting(tile.link ?? '')
    return (await conversions[activity.terrace ?? 0]?.(activity)) ?? (() => {})
  })
  await open?.()
}

/** Opens a Taobao campaign. */
async function openActivityClickUrl(activityId: string) {
  const campaign = await askServer(() => taobaoApi.parseTaobaoActivity(activityId))
  if (campaign?.click_url) await openLinkWithTitle(campaign.click_url)
  else if (campaign) showToast('请稍后再试')
}
