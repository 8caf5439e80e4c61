/*
 * Turns activity links into functions that open them. A conversion usually asks a service for the
 * links of one platform and answers an opener, or an empty value when nothing usable came back.
 * The type of a link names its conversion, and `openConvertedActivity` hands the fetching and
 * opening as one callback to the platform's gate. Two conversions also keep share words for
 * copying, and one keeps page addresses.
 */
import { openMiniProgram, openMiniProgramOrWebPage } from '#/actions/platforms/openMiniProgram.ts'
import { buyAtPlatform, openWithPlatformAuth } from '#/actions/platforms/platformAuth.ts'
import { copyText } from '#/actions/share/copyText.ts'
import {
  openIdleFishLink,
  openInWebView,
  openLinkRedThemed,
  openLinkWithTitle,
  openPddAppLink,
} from '#/bridge/openLink.ts'
import { takeawayService } from '#/services/activities/TakeawayService.ts'
import { contentService } from '#/services/ContentService.ts'
import { locationApi } from '#/services/LocationApi.ts'
import { ifGoodsApi } from '#/services/platforms/IfGoodsApi.ts'
import { jdApi } from '#/services/platforms/JdApi.ts'
import { type MeituanLinks, meituanApi } from '#/services/platforms/MeituanApi.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { keepActivityLink, ratesUrlCache } from './activityLinkCache.ts'
import type { ActivityLinkOptions, ConvertedLinkType } from './linkTypes.ts'
import { type LinkOpener, openFetchedLink } from './openFetchedLink.ts'
import { openMeituan } from './openMeituan.ts'
import { openTaobaoFlashMiniProgram } from './openTaobaoFlashMiniProgram.ts'

/** Fetches the links for an activity and returns a function that opens the one which suits the phone. */
type Conversion = (link: string, options: ActivityLinkOptions) => Promise<LinkOpener>

/** Copies a share word: the app opens its activity as soon as the user comes there. */
const shareWordOpener = (word: string, app: string) =>
  word && (() => copyText(word, `口令复制成功，打开${app}APP下单`))

/**
 * Joining serves only to learn whether any link is there: "" and "goods/7" give "goods/7" and so
 * an opener, while empty links alone give "", which counts as no link.
 */
const meituanOpener = (links: MeituanLinks) => Object.values(links).join('') && (() => openMeituan(links))

/** `linkTypes` names these functions. */
export const activityConversions = {
  async taobaoActivity(activityId) {
    const { url, tao_code } = await taobaoApi.fetchKuTaoActivityWord(activityId)
    // The 2 is this conversion's number in `linkTypes`. `findShareWord` builds the same key from
    // type and link, for example "2_7", so the two have to change together.
    keepActivityLink(`2_${activityId}`, url, tao_code)
    return url ? () => openLinkWithTitle(url) : shareWordOpener(tao_code, '淘宝')
  },

  async jdGoods(goodsId) {
    const { link, pwd } = await jdApi.fetchJdGoodsWord(goodsId)
    // Kept even when only the word came; the 11 again has to match `linkTypes`.
    keepActivityLink(`11_${goodsId}`, link, pwd)
    return link ? () => openLinkRedThemed(link) : shareWordOpener(pwd, '京东')
  },

  async pddRedPacket() {
    const { longLink, link, wechatId, weAppPagePath } = await pddApi.fetchPddSuperRedPackage()
    const miniProgram = { account: wechatId, path: weAppPagePath }
    // The web page prefers the short link and the app the long one. Each stands in for the other,
    // so this is empty only when both are missing.
    const webPage = link || longLink
    // For a phone without the Pinduoduo app: the mini program if WeChat is there, otherwise the
    // web page.
    const callback = () => openMiniProgramOrWebPage(miniProgram, webPage, { barColor: '#FF5E00' })
    return webPage && (() => openPddAppLink(longLink || link, { callback }))
  },

  /** Its link is the id of a page with second-hand goods. */
  async idleFishActivity(activityPageId) {
    const { deeplink, shortUrl } = await ifGoodsApi.fetchIdleFishGoodsWord('', activityPageId, 5)
    const link = deeplink || shortUrl
    // The short link goes along as the web page for a phone without the app, even when the deep
    // link is the one tried first.
    return link && (() => openIdleFishLink(link, shortUrl))
  },

  // The link is ignored, since the goods come in the route arguments. Without an id the answer is
  // "" and no request is made.
  async meituanGoods(_, { routeArguments = {} }) {
    const { goodsId, mtPlatform, mtBizLine } = routeArguments
    if (!goodsId) return ''
    const links = await meituanApi.fetchMtGoodsWord(String(goodsId), mtPlatform, mtBizLine)
    return meituanOpener(links)
  },

  async meituanActivity(activityId) {
    return meituanOpener(await meituanApi.fetchMtActivityCode(activityId))
  },

  /** A phone without Taobao's app gets the share word, with which the app finds the red packet once it is installed. */
  async takeawayInTaobao(activityId) {
    const { tb_scheme_url, full_taobao_word } = await takeawayService.fetchWaimaiWord(activityId, 2)
    // A missing word gives "", which must become undefined to count as no callback; the `?? ''`
    // below turns it back into the answer for no link.
    const callback = shareWordOpener(full_taobao_word, '淘宝') || undefined
    return tb_scheme_url ? () => openLinkWithTitle(tb_scheme_url, { callback }) : (callback ?? '')
  },

  async takeawayInWeChat(activityId) {
    const { wx_path } = await takeawayService.fetchWaimaiWord(activityId, 2)
    return wx_path && (() => openTaobaoFlashMiniProgram(wx_path))
  },

  async jdTakeout(type) {
    const { shortUrl, longUrl } = await takeawayService.fetchJdTakeoutWord(type)
    const link = shortUrl || longUrl
    return link && (() => openLinkRedThemed(link))
  },

  async didiActivity(activityId) {
    const { appSource, link } = await takeawayService.fetchDidiWord(activityId)
    return appSource && link && (() => openMiniProgram({ account: appSource, path: link }))
  },

  /** Its link is an account id and a path, with "|" between them. */
  async miniProgramPage(link) {
    // Splits at the first "|" only: "gh_1|pages/x|y" gives the account "gh_1" and the path
    // "pages/x|y". Without a "|" nothing matches, the account is undefined and the answer is "".
    const [, account, path = ''] = /^([^|]+)\|(.*)/.exec(link) ?? []
    return account ? () => openMiniProgram({ account, path }) : ''
  },

  async offersPage(templateId, { appBarTitle, appBarTitleColor }) {
    const url = ratesUrlCache.get(templateId) ?? (await contentService.fetchRatesUrl(templateId))
    // An empty address is not kept, so the next tap asks for it again.
    if (url) ratesUrlCache.set(templateId, url)
    const bar = { pageTitle: appBarTitle, barColor: appBarTitleColor, onlyShowArrowBack: true }
    return url && (() => openInWebView(url, bar))
  },

  async localLife(platform) {
    const { link, name } = await locationApi.fetchLocalLife(platform)
    return link && (() => openInWebView(link, { pageTitle: name || '在线点餐', onlyShowArrowBack: true }))
  },
} satisfies Record<string, Conversion>

/** Has the server convert a link and opens what comes back. */
export async function openConvertedActivity(
  type: ConvertedLinkType,
  link: string,
  options: ActivityLinkOptions,
) {
  const { convert, platform = '', bringsRebate, text, noLinkText } = type
  const { openAfterFetch } = options
  // The request sits inside the callback, so it is the gate that decides whether and when the
  // server is asked.
  const open = () =>
    openFetchedLink(() => activityConversions[convert](link, options), { text, noLinkText, openAfterFetch })
  await (bringsRebate ? buyAtPlatform : openWithPlatformAuth)(platform, open)
}
