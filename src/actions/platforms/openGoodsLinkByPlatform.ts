/*
 * Picks the way to open converted goods by their platform and hands over the links in order of
 * preference. Pinduoduo and vip get a callback that leads to a mini program or web page, while the
 * others get the short link as their fallback.
 */
import {
  openDouyinAppLink,
  openIdleFishLink,
  openLink,
  openPddAppLink,
  openVipAppLink,
} from '#/bridge/openLink.ts'
import { isPlatform, type Platform } from '#/services/platforms/platform.ts'
import { settings } from '#/settings.ts'
import type { ConvertedLink } from './convertGoodsLinkByPlatform.ts'
import { openMiniProgramOrWebPage } from './openMiniProgram.ts'

type Opener = (goods: ConvertedLink) => unknown

/**
 * `||` rather than `??`, because a link may be "" and then has to give way to the short one.
 */
const mainLink = ({ link, shortUrl }: ConvertedLink) => link || shortUrl

const openMainLink: Opener = (goods) => openLink(mainLink(goods), { fallbackUrl: goods.shortUrl })

/** For a phone without the platform's app. */
const inMiniProgram =
  (usual: string, { wechatId, wechatPath = '', ...goods }: ConvertedLink, barColor?: string) =>
  () =>
    openMiniProgramOrWebPage({ account: wechatId || usual, path: wechatPath }, mainLink(goods), { barColor })

const openers: Record<Platform, Opener> = {
  tb: openMainLink,
  jd: openMainLink,
  pdd: (goods) =>
    openPddAppLink(mainLink(goods), { callback: inMiniProgram(settings.miniPrograms.pdd, goods) }),
  vip: (goods) =>
    openVipAppLink(goods.deepUrl || mainLink(goods), {
      callback: inMiniProgram(settings.miniPrograms.vip, goods, '#FF3295'),
    }),
  // Without a deep link, the short link serves as both the link and its fallback.
  idleFish: (goods) => openIdleFishLink(goods.deepUrl || goods.shortUrl, goods.shortUrl),
  dy: (goods) => openDouyinAppLink(goods.deepUrl || goods.shortUrl, goods.shortUrl),
}

/** Opens converted goods in the platform's app, else in its WeChat mini program or inside the application. */
export async function openGoodsLinkByPlatform({ platform, ...link }: ConvertedLink & { platform?: string }) {
  // Goods of an unknown platform, or of none, open by their main link.
  await (isPlatform(platform) ? openers[platform] : openMainLink)(link)
}
