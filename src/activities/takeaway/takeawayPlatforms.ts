import { takeawayService } from '#/services/activities/TakeawayService.ts'
import { meituanApi } from '#/services/platforms/MeituanApi.ts'

/** Where the user orders food after taking a red packet. */
export const takeawayPlatforms = {
  mt: {
    name: '美团外卖',
    shortName: '美团',
    icon: 'assets/svg/meituan-takeaway.svg',
    colour: '#FFC500',
    /** The type of link that opens its red packet. */
    linkType: 9,
    fetchActivityId: meituanApi.fetchMtActivityHb,
  },
  tb: {
    name: '淘宝闪购',
    shortName: '淘宝闪购',
    icon: 'assets/svg/taobao-takeaway.svg',
    colour: '#FF6200',
    linkType: 7,
    async fetchActivityId() {
      const [activity] = await takeawayService.fetchEleList()
      return String(activity?.activity_id ?? '')
    },
  },
}

export type TakeawayPlatform = keyof typeof takeawayPlatforms

/** In the order in which they are offered. */
export const takeawayOrder: TakeawayPlatform[] = ['mt', 'tb']
