/*
 * Defines two pages by giving redPacketPage a loader each. A loader maps the server's activities
 * to a name, a picture and an open function; the link itself is fetched only after a tap. Meituan
 * packets go through buyAtPlatform first, then fetch their link and open it with openMeituan.
 */
import { openActivityLink } from '#/actions/links/openActivityLink.ts'
import { openFetchedLink } from '#/actions/links/openFetchedLink.ts'
import { openMeituan } from '#/actions/links/openMeituan.ts'
import { buyAtPlatform } from '#/actions/platforms/platformAuth.ts'
import { takeawayService } from '#/services/activities/TakeawayService.ts'
import { meituanApi } from '#/services/platforms/MeituanApi.ts'
import { promotionPicture } from '#/ui/picture/promotionPicture.ts'
import { redPacketPage } from './redPacketPage.tsx'

/** Red packets of Meituan and Taobao. The first one has the picture that the operator has set for Meituan. */
export const WaimaiPage = redPacketPage({
  title: '外卖红包',
  background: '#FEE5D2',
  async load() {
    const activities = await takeawayService.fetchWaimaiList()
    return activities.map(({ activity_id, activity_image, type }, index) => {
      // Turned into a string once, and then captured by the open function of this activity.
      const id = String(activity_id)
      return {
        name: type === 1 ? '美团外卖' : '淘宝闪购',
        picture: index === 0 ? promotionPicture('meituan') : activity_image,
        // Type 1 is Meituan, as in the name above; every other type is treated as Taobao and opens
        // by its id, without a link being fetched here.
        open: () =>
          type === 1 ? buyAtPlatform('mt', () => openTakeawayInMeituan(id)) : openActivityLink(8, id),
      }
    })
  },
})

/**
 * Without a url, the callback returns that empty value instead of a function, so there is nothing
 * to open.
 */
function openTakeawayInMeituan(id: string) {
  return openFetchedLink(async () => {
    const { url } = await takeawayService.fetchWaimaiWord(id, 1)
    return url && (() => openMeituan({ app: '', miniProgram: url, web: '' }))
  })
}

export const MeiTuanPage = redPacketPage({
  title: '美团外卖红包',
  background: 'linear-gradient(#FEE5D2, #FED9BB)',
  async load() {
    const activities = await meituanApi.fetchMtActivityList()
    return activities.map(({ activityId, img }) => ({
      name: '美团外卖',
      picture: img,
      open: () => buyAtPlatform('mt', () => openMiniProgramOfMeituan(String(activityId))),
    }))
  },
})

function openMiniProgramOfMeituan(id: string) {
  return openFetchedLink(async () => {
    const { miniProgram, web } = await meituanApi.fetchMtActivityCode(id)
    // One of the two links is enough. Both are passed on, even if one is empty.
    return (miniProgram || web) && (() => openMeituan({ app: '', miniProgram, web }))
  })
}
