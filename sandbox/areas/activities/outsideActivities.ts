/*
 * Builds links to activities on outside platforms and serves the lists of those activities. Two
 * loops register routes from tables: one for each entry of `words`, whose `wordOf` makes the reply
 * from the id in the request, and one for each path in `outsideActivities`. Nothing here asks for
 * a login or stores anything, so adding an activity means adding to a table.
 */
import { type Context, Hono } from 'hono'
import { outsideActivities } from '../../data/activities/outsideActivities.ts'
import { ok } from '../../reply.ts'

/** Activities of outside platforms, and the links that carry the user's rebate there. */
export const activities = new Hono()

/**
 * The leading slash replaces the whole path of the request and drops its query, so the link keeps
 * only the host by which the client came.
 */
const webPage = (context: Context, name: string) => new URL(`/agreements/${name}`, context.req.url).href

/** Of an activity that is over there are no links. */
const isOver = (id: string) => id === 'over'

/** For each path, the key under which a request has the id of its activity, and the reply that is made from it. */
const words: [path: string, key: string, wordOf: (id: string, context: Context) => object][] = [
  [
    '/ku/tao/activity/word',
    'activityId',
    (id) => ({
      url: `https://s.click.taobao.com/activity-${id}`,
      tao_code: `8￥${id}￥ 打开淘宝，领活动红包`,
    }),
  ],
  [
    '/ku/waimai/word',
    'activityId',
    (id) => ({
      tb_scheme_url: `tbopen://m.taobao.com/tbopen/index.html?activity=${id}`,
      full_taobao_word: `8￥${id}￥ 打开淘宝，领外卖红包`,
      wx_path: `pages/activity/index?id=${id}`,
      url: `/index/pages/h5/h5?activity=${id}`,
    }),
  ],
  ['/ku/jd/takeout/word', 'type', (type) => ({ shortUrl: `https://u.jd.com/takeout-${type}` })],
  [
    '/app/didi/word',
    'activityId',
    (id, context) => {
      // Only 'h5' gets a web address; any other `linkType`, or none, gets a path inside the mini
      // program.
      const isShared = context.req.query('linkType') === 'h5'
      return {
        appSource: 'gh_456789abcdef',
        link: isShared ? `https://v.didi.cn/${id}` : `pages/index/index?activity=${id}`,
      }
    },
  ],
  [
    '/mt/activity/code',
    'activityId',
    (id, context) => ({
      appPath: `imeituan://www.meituan.com/web?activity=${id}`,
      miniProgramPath: `/index/pages/h5/h5?activity=${id}`,
      h5Path: webPage(context, 'meals'),
    }),
  ],
  ['/ku/locallife', 'platform', (_, context) => ({ link: webPage(context, 'meals'), name: '附近美食' })],
]

// Each turn of the loop has its own `path`, `key` and `wordOf`, so a handler that runs later still
// uses those of its own entry.
for (const [path, key, wordOf] of words) {
  activities.get(path, (context) => {
    const id = context.req.query(key) ?? ''
    // The check covers whatever `key` names, so a `type` or `platform` of 'over' gives null as
    // well. A request without the key still gets a reply.
    return ok(context, isOver(id) ? null : wordOf(id, context))
  })
}

activities.get('/pdd/super-red-package', (context) =>
  ok(context, {
    longLink: 'https://mobile.yangkeduo.com/promotion.html?type=red-package',
    link: 'https://p.pinduoduo.com/red-package',
    wechatId: 'gh_0123456789ab',
    weAppPagePath: 'pages/promotion/index?type=red-package',
  }),
)

// The reply has three kinds of link under number keys: a web page, an app address and a mini
// program path. Only the last two carry the id.
activities.post('/mt/goods/word', async (context) => {
  const { productViewSign: id } = await context.req.json<{ productViewSign: string }>()
  return ok(context, {
    2: webPage(context, 'meals'),
    3: `imeituan://www.meituan.com/goods?id=${id}`,
    4: `/index/pages/goods/goods?id=${id}`,
  })
})

activities.post('/ku/rates/url', (context) => ok(context, webPage(context, 'rates')))

/** The lists of activities, by path. */
for (const [path, list] of Object.entries(outsideActivities)) {
  // The path is taken as it stands in the table, so a new key there becomes a route without a
  // change here.
  activities.get(path, (context) => ok(context, list))
}
activities.get('/mt/activity/hb', (context) => ok(context, 'mt-1'))
