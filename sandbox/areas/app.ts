/*
 * Answers the application's questions about its settings, version, opening popup and sharing
 * texts, nearly all from constants. Links to the server itself are built from the address of the
 * request, so they lead back to the host that the client has just reached.
 */
import { Hono } from 'hono'
import { popup } from '../pictures/addresses.ts'
import { ok } from '../reply.ts'

export const app = new Hono()

const appInfo = {
  appName: 'Vantrel',
  appDesc1: '买好货',
  appDesc2: '更省钱',
  companyName: '万程优选科技有限公司',
  appLicense: '浙ICP备00000000号-1A',
  appLicenseUrl: 'https://beian.miit.gov.cn/',
  tbAuthTitle: '授权淘宝，返利才能到账',
  tbAuthDesc: '只用来识别你的订单，不会获取密码和收货信息',
  tbAuthBottom: '不要返利，直接购买',
  pddAuthTitle: '授权拼多多，返利才能到账',
  pddAuthDesc: '在拼多多确认一次即可，以后不再询问',
  pddAuthBottom: '不要返利，直接购买',
}

/**
 * Read once when the module loads, so a change needs a restart. The 1 holds only for a variable
 * that is not set.
 */
const { SKIP_CODE = 1, SKIP_MOBILE = 1 } = process.env

/** With a 0, new users are asked for their inviter, and those who come with WeChat for a phone number. */
const login = { skipCode: Number(SKIP_CODE), skipMobile: Number(SKIP_MOBILE) }

/** What leads to the red packets of Alipay and Taobao. */
const campaigns = { aliRed: '718356942', taoVideoRed: 'https://m.tb.cn/h.video' }

app.get('/common', (context) => {
  // A path from the root replaces the path and query of the request; protocol, host and port stay.
  const agreement = (name: string) => new URL(`/agreements/${name}`, context.req.url).href
  const agreements = {
    userUrl: agreement('user'),
    privacyUrl: agreement('privacy'),
    shareUrl: agreement('share'),
    collectUrl: agreement('collect'),
    vipUrl: agreement('shop'),
  }
  return ok(context, { ...login, ...campaigns, appInfo: { ...appInfo, ...agreements } })
})

app.get('/version', (context) => ok(context, { enable: 1, androidVersion: '1.0.0' }))
app.post('/log', (context) => ok(context))

app.get('/activity/list', (context) => {
  const img = popup('年货节开场', '大额券限量发放', 'nuts,snacks', 0)
  return ok(context, [{ id: 1, enabled: 1, isBeat: 1, img, type: 4, activityId: '/listBigCoupon' }])
})

app.get('/share', (context) => {
  // Ends with a slash, which is why `go/goods` is appended below without one.
  const share = new URL('/', context.req.url).href
  // The marks between # signs leave here unfilled.
  const shareContent =
    '【#platform#】#title#\n原价 #startPrice# 元，券后 #endPrice# 元\n#pwdStart#\n口令：#pwd#\n#pwdEnd#\n下单：#shortUrl#\n下载 #APPNAME#，买好货更省钱：#url#\n#code#'
  const imgs = [
    popup('邀请好友', '一起买得更省', 'headphones,mug', 6),
    popup('好货分享', '每单都有返利', 'fruit,snacks', 2),
  ]
  return ok(context, { share, shareContent, shareGoods: `${share}go/goods`, shareImages: { imgs } })
})
