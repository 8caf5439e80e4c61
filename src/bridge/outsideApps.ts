import { settings } from '#/settings.ts'

interface OutsideAppInfo {
  name: string
  packageName: string
}

/** The outside apps, under the platform codes where they have one. */
export const outsideApps = {
  tb: { name: '淘宝', packageName: 'com.taobao.taobao' },
  jd: { name: '京东', packageName: 'com.jingdong.app.mall' },
  pdd: { name: '拼多多', packageName: 'com.xunmeng.pinduoduo' },
  dy: { name: '抖音', packageName: 'com.ss.android.ugc.aweme' },
  eleme: { name: '饿了么', packageName: 'me.ele' },
  vip: { name: '唯品会', packageName: 'com.achievo.vipshop' },
  mt: { name: '美团', packageName: 'com.sankuai.meituan' },
  idleFish: { name: '闲鱼', packageName: 'com.taobao.idlefish' },
  weChat: { name: '微信', packageName: 'com.tencent.mm' },
  alipay: { name: '支付宝', packageName: 'com.eg.android.AlipayGphone' },
  didi: { name: '滴滴', packageName: 'com.sdu.didi.psnger' },
  bwc: { name: '霸王餐', packageName: 'com.sankuai.meituan' },
} satisfies Record<string, OutsideAppInfo>

/** What a platform is called; any that is not known passes for Taobao. */
export function platformDisplayName(platform: string): string {
  const code = platform === 'jdzy' ? 'jd' : platform
  return outsideApps[Object.hasOwn(outsideApps, code) ? (code as keyof typeof outsideApps) : 'tb'].name
}

const unknownApp: OutsideAppInfo = { name: '', packageName: '' }

type LinkTest = (link: string) => boolean

export const isWebAddress: LinkTest = (link) => /^https?:\/\//i.test(link)

/** An empty part, from a setting that is switched off, is in no link. */
const contains = (link: string, ...parts: string[]) =>
  parts.some((part) => part !== '' && link.includes(part))

export const isTaobaoLink: LinkTest = (link) => contains(link, ...settings.taobaoDomains)
const isPddLink: LinkTest = (link) => contains(link, ...settings.pddDomains)
const isJdLink: LinkTest = (link) =>
  contains(link, ...settings.jdDomains) || link.startsWith('openapp.jdmobile://')
const isVipLink: LinkTest = (link) => contains(link, 'vipshop', settings.vipDomain)
const isAlipayLink: LinkTest = (link) => /^alipays?:\/\//.test(link) || contains(link, settings.alipayDomain)

/** The first test that holds names the app. */
const owners: [LinkTest, OutsideAppInfo][] = [
  [(link) => contains(link, 'fleamarket', 'idlefish'), outsideApps.idleFish],
  [isTaobaoLink, outsideApps.tb],
  [isJdLink, outsideApps.jd],
  [isPddLink, outsideApps.pdd],
  [(link) => contains(link, 'snssdk1128', 'douyin'), outsideApps.dy],
  [(link) => contains(link, settings.elemeDomain), outsideApps.eleme],
  [isVipLink, outsideApps.vip],
  [(link) => contains(link, 'meituan'), outsideApps.mt],
  [(link) => link.startsWith('weixin'), outsideApps.weChat],
  [isAlipayLink, outsideApps.alipay],
  [(link) => contains(link, 'didi'), outsideApps.didi],
]

/** The app that a link belongs to; both texts are empty when there is none. */
export function targetAppForUrl(link: string, platformName?: string): OutsideAppInfo {
  if (platformName === outsideApps.idleFish.name) return outsideApps.idleFish
  return owners.find(([belongs]) => belongs(link))?.[1] ?? unknownApp
}

const unchanged = (link: string) => link

/** The first test that holds gives the form in which the app takes the link. */
const appForms: [LinkTest, (link: string) => string | undefined][] = [
  [isTaobaoLink, toTaobaoSchemeUrl],
  [(link) => settings.jdCouponOrigins.some((origin) => origin && link.startsWith(origin)), () => undefined],
  [isJdLink, toJdOpenAppUrl],
  [isPddLink, (link) => `pinduoduo://com.xunmeng.pinduoduo/${link}`],
  [(link) => contains(link, 'snssdk1128', settings.elemeDomain, 'meituan') || isVipLink(link), unchanged],
  [(link) => link.startsWith('weixin'), unchanged],
  [isAlipayLink, toAlipaySchemeUrl],
  [(link) => contains(link, 'didi'), unchanged],
]

/** The link as its app opens it; undefined when the app has no form of it. */
export function toAppSchemeUrl(link: string): string | undefined {
  return appForms.find(([fits]) => fits(link))?.[1](link)
}

function toTaobaoSchemeUrl(link: string): string {
  return link.replace(/^(https?|tbopen):\/\//, 'taobao://')
}

function toAlipaySchemeUrl(link: string): string {
  return link.replace(/^https?:\/\//, 'alipays://')
}

function toJdOpenAppUrl(link: string): string {
  if (link.startsWith('openapp.jdmobile://')) return link
  const jump = { category: 'jump', des: 'getCoupon', url: link, sourceType: 'PCUBE_CHANNEL' }
  return `openapp.jdmobile://virtual?params=${encodeURIComponent(JSON.stringify(jump))}`
}
