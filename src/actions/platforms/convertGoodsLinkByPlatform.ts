import { douyinApi } from '#/services/platforms/DouyinApi.ts'
import { ifGoodsApi } from '#/services/platforms/IfGoodsApi.ts'
import { jdApi } from '#/services/platforms/JdApi.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import { isPlatform, type Platform } from '#/services/platforms/platform.ts'
import { searchApi } from '#/services/platforms/SearchApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { vipApi } from '#/services/platforms/VipApi.ts'
import type { GoodsItem } from './goodsIds.ts'

/** Links to the same goods, all carrying the user's rebate. */
export interface ConvertedLink {
  /** The share word: a text that opens the goods once it is copied. */
  klUrl?: string
  link?: string
  shortUrl?: string
  /** Opens the platform's app. */
  deepUrl?: string
  /** The platform's WeChat mini program; "" for the usual one. */
  wechatId?: string
  /** Its page. */
  wechatPath?: string
}

const conversions: Record<Platform, (goods: GoodsItem) => Promise<ConvertedLink>> = {
  async tb(goods) {
    const word = await taobaoApi.fetchTaobaoGoodsWord(text(goods.goodsId))
    return { ...word, klUrl: word.longTpwd }
  },
  async jd(goods) {
    const { link } = await jdApi.fetchJdGoodsWord(
      text(goods.itemId || goods.goodsId),
      text(goods.couponLink) || null,
    )
    return { klUrl: '', link }
  },
  async pdd(goods) {
    const { link, longLink, wechatId, wechatPath } = await pddApi.fetchPddGoodsWord(text(goods.goodsId))
    return { klUrl: link, link: longLink, shortUrl: link, wechatId, wechatPath }
  },
  async dy(goods) {
    const { tpwd, link, longLink } = await douyinApi.fetchDouyinGoodsWord(text(goods.goodsId))
    return { klUrl: tpwd, link: '', shortUrl: link, deepUrl: longLink }
  },
  async vip(goods) {
    const word = await vipApi.fetchVipGoodsWord(text(goods.destUrl), text(goods.adCode) || null)
    return {
      klUrl: '',
      link: word.longLink,
      shortUrl: word.url,
      deepUrl: word.link,
      wechatPath: word.wechatPath,
    }
  },
  async idleFish(goods) {
    const { tpwd, shortUrl, deeplink } = await ifGoodsApi.fetchIdleFishGoodsWord(text(goods.goodsId))
    return { klUrl: tpwd, link: shortUrl, shortUrl, deepUrl: deeplink }
  },
}

const text = (value: unknown) => String(value ?? '')

/** Makes the links with which goods open, carrying the user's rebate; none for a platform that has no such links. */
export async function makeGoodsLinks(goods: GoodsItem): Promise<ConvertedLink> {
  return isPlatform(goods.platform) ? conversions[goods.platform](goods) : {}
}

/** The server makes the short link of a platform that has none of its own. Without it, the long one has to do. */
export async function addShortLink(links: ConvertedLink): Promise<ConvertedLink> {
  if (!links.link || links.shortUrl !== undefined) return links
  return { ...links, shortUrl: await searchApi.fetchShortLink(links.link).catch(() => '') }
}

/** Makes all links of goods, also the one to share. */
export async function convertGoodsLinkByPlatform(goods: GoodsItem): Promise<ConvertedLink> {
  return addShortLink(await makeGoodsLinks(goods))
}
