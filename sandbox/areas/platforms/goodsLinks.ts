import { type Context, Hono } from 'hono'
import { addRelation, relatedGoods } from '../../accounts/relations.ts'
import { accountOf } from '../../accounts/signedIn.ts'
import { goodsById } from '../../data/platforms/goods.ts'
import { detailOf, fateOf } from '../../data/platforms/goodsDetail.ts'
import { ok, refuse } from '../../reply.ts'

/** Details of goods and the links that carry the user's rebate, for all outside platforms alike. */
export const goodsLinks = new Hono()

/** Of one item, or of a page with many. */
async function secondHandId(context: Context) {
  const { itemId, activityPageId } = await context.req.json<Record<string, string>>()
  return itemId || activityPageId || ''
}

const words: Record<string, (id: string) => object> = {
  '/tao': (id) => ({
    link: `https://s.click.taobao.com/${id}`,
    shortUrl: `https://s.tb.cn/${id}`,
    tpwd: `￥${id}￥`,
    longTpwd: `9￥${id}￥ 打开淘宝，立即领券购买`,
  }),
  '/jd': (id) => ({ link: `https://item.m.jd.com/product/${id}.html`, pwd: `！${id}！` }),
  '/pdd': (id) => ({
    link: `https://p.pinduoduo.com/${id}`,
    longLink: `https://mobile.yangkeduo.com/goods.html?goods_sign=${id}`,
    wechatId: 'gh_0123456789ab',
    wechatPath: `pages/goods/goods?goods_sign=${id}`,
  }),
  '/ku/dy': (id) => ({
    link: `https://v.douyin.com/${id}`,
    longLink: `snssdk1128://goods?id=${id}`,
    tpwd: `${id} 打开抖音购买`,
  }),
  '/vip': (id) => ({
    url: `https://t.vip.com/${id}`,
    longLink: `https://m.vip.com/product-${id}.html`,
    link: `vipshop://goods?id=${id}`,
    wechatPath: `pages/product/product?id=${id}`,
  }),
  '/ku/if': (id) => ({
    deeplink: `fleamarket://item?id=${id}`,
    shortUrl: `https://m.tb.cn/${id}`,
    tpwd: `￥${id}￥ 打开闲鱼查看`,
  }),
}

for (const [path, wordOf] of Object.entries(words)) {
  goodsLinks.get(`${path}/goods/detail`, (context) => {
    const goodsId = context.req.query('goodsId') ?? ''
    const goods = goodsById(goodsId)
    if (!goods || fateOf(goodsId) === 'soldOut') return ok(context, {})
    const account = accountOf(context)
    if (account) addRelation(account, 'foot', relatedGoods(goods))
    return ok(context, detailOf(goods))
  })

  goodsLinks.on(['GET', 'POST'], `${path}/goods/word`, async (context) => {
    const id = context.req.query('goodsId') ?? (await secondHandId(context))
    if (fateOf(id) === 'refused') return refuse(context, '该商品未参加推广')
    if (fateOf(id) === 'withoutLink') return ok(context)
    // Vipshop's links stand beside `data`, not in it.
    return path === '/vip' ? context.json({ code: 0, msg: '', word: wordOf(id) }) : ok(context, wordOf(id))
  })
}

/** Activities of the operator, each on a platform: 1 Taobao, 2 JD, 5 Vipshop, 9 Douyin. */
goodsLinks.get('/ku/activity/detail', (context) => {
  const terraces = [1, 2, 5, 9]
  const id = context.req.query('id') ?? ''
  const meeting = {
    terrace: terraces[(Number(id) || 0) % terraces.length],
    activity_id: id,
    activity_url: `https://pro.m.jd.com/mall/${id}`,
    extra_activity_id: id,
  }
  return ok(context, { meeting })
})

goodsLinks.get('/tao/activity/parse', (context) => {
  const id = context.req.query('promotionSceneId')
  return ok(context, { click_url: `https://s.click.taobao.com/activity-${id}` })
})

goodsLinks.get('/ku/dy/banner/word', (context) =>
  ok(context, { deeplink: 'snssdk1128://webview', zlink: 'https://z.douyin.com/demo' }),
)
