import { buyAtPlatform, openWithPlatformAuth } from '#/actions/platforms/platformAuth.ts'
import {
  type Conversion,
  didiActivity,
  idleFishActivity,
  jdGoods,
  jdTakeout,
  localLife,
  meituanActivity,
  meituanGoods,
  miniProgramPage,
  offersPage,
  pddRedPacket,
  takeawayInTaobao,
  takeawayInWeChat,
  taobaoActivity,
} from './activityConversions.ts'
import type { ActivityLinkOptions } from './openActivityLink.ts'
import { takeWayOut } from './takeWayOut.ts'

interface ConvertedLink {
  convert: Conversion
  /** Where the user has to authorise the operator first, or the rebate is lost. */
  platform?: 'tb' | 'pdd'
  /** Takeaway and rides bring a rebate, which only a logged-in user can get. */
  bringsRebate?: boolean
  /** Stands under the loading ring. */
  text?: string
  /** What the user is told when there is no way. */
  noWay?: string
}

/** By the type of the link. */
const convertedLinks: Record<number, ConvertedLink> = {
  2: { convert: taobaoActivity, platform: 'tb' },
  4: { convert: meituanGoods, bringsRebate: true },
  5: { convert: idleFishActivity },
  7: { convert: takeawayInTaobao, bringsRebate: true },
  8: { convert: takeawayInWeChat, bringsRebate: true },
  9: { convert: meituanActivity, bringsRebate: true },
  10: { convert: miniProgramPage },
  11: { convert: jdGoods },
  12: { convert: offersPage, noWay: '网络不可用' },
  13: { convert: jdTakeout, bringsRebate: true },
  14: { convert: didiActivity, bringsRebate: true, text: '正在打开微信小程序', noWay: '滴滴活动转链失败' },
  15: { convert: pddRedPacket, platform: 'pdd', text: '正在打开拼多多' },
  16: { convert: localLife },
}

/** Opens a link that the server first turns into one which carries the user's rebate. */
export async function openConvertedActivity(linkType: number, link: string, options: ActivityLinkOptions) {
  const converted = convertedLinks[linkType]
  if (!converted) return
  const { convert, platform = '', bringsRebate, text, noWay } = converted
  const { openAfterFetch } = options
  const open = () => takeWayOut(() => convert(link, options), { text, noWay, openAfterFetch })
  await (bringsRebate ? buyAtPlatform : openWithPlatformAuth)(platform, open)
}
