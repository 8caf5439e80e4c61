import { openMiniProgram, openMiniProgramOrWebPage } from '#/actions/platforms/openMiniProgram.ts'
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
import { type MeituanWays, meituanApi } from '#/services/platforms/MeituanApi.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { keepActivityLink, ratesUrlCache } from './activityLinkCache.ts'
import type { ActivityLinkOptions } from './openActivityLink.ts'
import { openMeituan } from './openMeituan.ts'
import { openTaobaoFlashMiniProgram } from './openTaobaoFlashMiniProgram.ts'
import type { WayOut } from './takeWayOut.ts'

/** Fetches what the way out needs and answers with it. */
export type Conversion = (link: string, options: ActivityLinkOptions) => Promise<WayOut>

/** An app opens a share word by itself once that is copied. */
const byWord = (word: string, app: string) =>
  word && (() => copyText(word, `口令复制成功，打开${app}APP下单`))

export const taobaoActivity: Conversion = async (activityId) => {
  const { url, tao_code } = await taobaoApi.fetchKuTaoActivityWord(activityId)
  keepActivityLink(`2_${activityId}`, url, tao_code)
  return url ? () => openLinkWithTitle(url) : byWord(tao_code, '淘宝')
}

export const jdGoods: Conversion = async (goodsId) => {
  const { link, pwd } = await jdApi.fetchJdGoodsWord(goodsId)
  keepActivityLink(`11_${goodsId}`, link, pwd)
  return link ? () => openLinkRedThemed(link) : byWord(pwd, '京东')
}

export const pddRedPacket: Conversion = async () => {
  const { longLink, link, wechatId, weAppPagePath } = await pddApi.fetchPddSuperRedPackage()
  const miniProgram = { account: wechatId, path: weAppPagePath }
  const webPage = link || longLink
  const callback = () => openMiniProgramOrWebPage(miniProgram, webPage, { barColor: '#FF5E00' })
  return webPage && (() => openPddAppLink(longLink || link, { callback }))
}

/** Its link is the id of a page with second-hand goods. */
export const idleFishActivity: Conversion = async (activityPageId) => {
  const { deeplink, shortUrl } = await ifGoodsApi.fetchIdleFishGoodsWord('', activityPageId, 5)
  const link = deeplink || shortUrl
  return link && (() => openIdleFishLink(link, shortUrl))
}

export const meituanGoods: Conversion = async (_, { routeArguments = {} }) => {
  const { goodsId, mtPlatform, mtBizLine } = routeArguments
  if (!goodsId) return ''
  const ways = await meituanApi.fetchMtGoodsWord(String(goodsId), mtPlatform, mtBizLine)
  return toMeituan(ways)
}

export const meituanActivity: Conversion = async (activityId) =>
  toMeituan(await meituanApi.fetchMtActivityCode(activityId))

const toMeituan = (ways: MeituanWays) => Object.values(ways).join('') && (() => openMeituan(ways))

/** Without Taobao's app the share word has to do: the app finds the red packet by it once it is there. */
export const takeawayInTaobao: Conversion = async (activityId) => {
  const { tb_scheme_url, full_taobao_word } = await takeawayService.fetchWaimaiWord(activityId, 2)
  const callback = byWord(full_taobao_word, '淘宝') || undefined
  return tb_scheme_url ? () => openLinkWithTitle(tb_scheme_url, { callback }) : (callback ?? '')
}

export const takeawayInWeChat: Conversion = async (activityId) => {
  const { wx_path } = await takeawayService.fetchWaimaiWord(activityId, 2)
  return wx_path && (() => openTaobaoFlashMiniProgram(wx_path))
}

export const jdTakeout: Conversion = async (type) => {
  const { shortUrl, longUrl } = await takeawayService.fetchJdTakeoutWord(type)
  const link = shortUrl || longUrl
  return link && (() => openLinkRedThemed(link))
}

export const didiActivity: Conversion = async (activityId) => {
  const { appSource, link } = await takeawayService.fetchDidiWord(activityId)
  return appSource && link && (() => openMiniProgram({ account: appSource, path: link }))
}

/** Its link is an account id and a path, with "|" between them. */
export const miniProgramPage: Conversion = async (link) => {
  const [, account, path = ''] = /^([^|]+)\|(.*)/.exec(link) ?? []
  return account ? () => openMiniProgram({ account, path }) : ''
}

export const offersPage: Conversion = async (templateId, { appBarTitle, appBarTitleColor }) => {
  const url = ratesUrlCache.get(templateId) ?? (await contentService.fetchRatesUrl(templateId))
  if (url) ratesUrlCache.set(templateId, url)
  const bar = { pageTitle: appBarTitle, barColor: appBarTitleColor, onlyShowArrowBack: true }
  return url && (() => openInWebView(url, bar))
}

export const localLife: Conversion = async (platform) => {
  const { link, name } = await locationApi.fetchLocalLife(platform)
  return link && (() => openInWebView(link, { pageTitle: name || '在线点餐', onlyShowArrowBack: true }))
}
