import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import { listOf, needed, number, record, text } from '#/net/schema.ts'
import { detailFields, type GoodsDetail } from './GoodsDetail.ts'
import { fetchCategories } from './goodsCategories.ts'
import { fetchGoodsPage, type GoodsPage } from './goodsPages.ts'
import { takeOffCoupon } from './takeOffCoupon.ts'

const goodsWord = record({
  link: text,
  longLink: text,
  /** Account and page of the platform's WeChat mini program. */
  wechatId: text,
  wechatPath: text,
})

/** A red packet of the platform, in its app, on the web and in its mini program. */
const redPackage = v.optional(record({ longLink: text, link: text, wechatId: text, weAppPagePath: text }), {})

const gallery = record({ goodsGalleryUrls: listOf(needed(text)) })

const goodsDetail = v.optional(
  v.pipe(
    record({ ...detailFields, materialList: listOf(gallery) }),
    v.transform(({ materialList, ...goods }): GoodsDetail => {
      const material = materialList.find(({ goodsGalleryUrls }) => goodsGalleryUrls.length > 0)
      return {
        ...takeOffCoupon(goods, goods.coupon),
        details: material?.goodsGalleryUrls ?? goods.details,
      }
    }),
  ),
  {},
)

export const pddApi = {
  fetchPddGoodsCate: () => fetchCategories('/pdd/goods/cate', { parentId: 0 }),

  async fetchPddGoodsList(
    page: number,
    keyword: string | null,
    sortType: number,
    catId: number | string | null = null,
  ): Promise<GoodsPage> {
    const query = { page, keyword, sortType, listId: null, catId }
    const goodsPage = await fetchGoodsPage('/pdd/goods/list', query)
    return { ...goodsPage, items: goodsPage.items.map((item) => takeOffCoupon(item, item.coupon)) }
  },

  fetchPddGoodsDetail: (goodsId: string) =>
    apiGet('/pdd/goods/detail', { query: { goodsId }, data: goodsDetail }),

  fetchPddGoodsWord: (goodsId: string) => apiGet('/pdd/goods/word', { query: { goodsId }, data: goodsWord }),

  fetchPddSuperRedPackage: () => apiGet('/pdd/super-red-package', { data: redPackage }),

  /** Whether the user has authorised the operator. Nobody is asked to before the login. */
  async fetchPddAuthState(): Promise<boolean> {
    return (await apiGet('/pdd/auth/query', { data: number, forGuest: 1 })) !== 0
  },

  /** The platform's own page on which the user authorises the operator; "" when there is none. */
  async fetchPddAuthUrl(): Promise<string> {
    const pages = await apiGet('/pdd/auth', { data: listOf(record({ mobileUrl: text })) })
    return pages[0]?.mobileUrl ?? ''
  },
}
