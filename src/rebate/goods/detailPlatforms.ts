import type { ConvertedLink } from '#/actions/platforms/convertGoodsLinkByPlatform.ts'
import { dyGoodsIdOf, firstText, type GoodsItem, goodsIdOfItem } from '#/actions/platforms/goodsIds.ts'
import { isRecord } from '#/lib/json.ts'
import { douyinApi } from '#/services/platforms/DouyinApi.ts'
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import type { GoodsPage } from '#/services/platforms/goodsPages.ts'
import { ifGoodsApi } from '#/services/platforms/IfGoodsApi.ts'
import { jdApi } from '#/services/platforms/JdApi.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import type { Platform } from '#/services/platforms/platform.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { vipApi } from '#/services/platforms/VipApi.ts'
import { settings } from '#/settings.ts'

/** In what the goods pages of the platforms differ. */
interface DetailPlatform {
  /** The colour of marks and small buttons on the page. */
  accent: string
  /** The id of the goods that the page is opened with; each source names it its own way. */
  goodsIdOf: (goods: GoodsItem) => string
  /** The pictures at the top of the page, from the main one and those of the shop. */
  pictures: (main: string, banners: string[]) => string[]
  sellingPointOf?: (goods: GoodsDetail) => string | undefined
  findSimilar?: (title: string, goodsId: string) => Promise<GoodsPage>
  /** Only a page that the operator lays out shows similar goods. */
  needsLayoutForSimilar?: boolean
  /** The links are made once and used as long as the page is open. */
  keepsLinks?: boolean
  /** The links are made from the loaded detail. */
  needsDetailForLinks?: boolean
  /** The share word and the link that friends get. */
  shareWord: (links: ConvertedLink, goodsId: string) => Pick<ConvertedLink, 'klUrl' | 'shortUrl'>
  /** Only a page that the operator lays out sells these goods. */
  needsLayoutToSell?: boolean
  /** Goods that were taken down leave their page open. */
  staysWhenGone?: boolean
}

const mainFirst = (main: string, banners: string[]) => [main, ...banners]
const bannersOnly = (main: string, banners: string[]) => (banners.length > 0 ? banners : [main])

/** Friends open the share word as they would a link, so it also takes the place of the link. */
const wordAsLink = ({ klUrl, shortUrl, link }: ConvertedLink) => ({
  klUrl,
  shortUrl: klUrl || shortUrl || link,
})

/** Takes the first or the second page by chance, so that not everybody sees the same goods. */
async function oneOfTwoPages(fetchPage: (page: number) => Promise<GoodsPage>): Promise<GoodsPage> {
  const found = await fetchPage(1 + Math.round(Math.random()))
  return found.items.length > 0 ? found : fetchPage(1)
}

export const detailPlatforms: Record<Platform, DetailPlatform> = {
  tb: {
    accent: 'var(--main)',
    goodsIdOf: goodsIdOfItem,
    pictures: mainFirst,
    sellingPointOf: ({ dtitle }) => dtitle,
    findSimilar: (_, goodsId) => taobaoApi.fetchSimilarTaobaoGoods(goodsId),
    shareWord: wordAsLink,
  },
  jd: {
    accent: '#f44336',
    goodsIdOf: (goods) =>
      productIdIn(goods.goodsInfo) ||
      firstText(['goodsId', 'skuId', 'sku_id', 'originalProductId', 'itemId'])(goods),
    pictures: mainFirst,
    findSimilar: (title) =>
      oneOfTwoPages((page) => jdApi.fetchJdGoodsList(page, title, { sortName: null, sort: null })),
    keepsLinks: true,
    needsDetailForLinks: true,
    shareWord: ({ link, shortUrl }) => ({ klUrl: link, shortUrl: shortUrl || link }),
  },
  pdd: {
    accent: '#f44336',
    goodsIdOf: firstText(['goodsSign', 'goodsId', 'goods_sign', 'productId', 'itemId', 'originalProductId']),
    pictures: bannersOnly,
    sellingPointOf: ({ labels }) => labels?.join('|'),
    findSimilar: (title) => oneOfTwoPages((page) => pddApi.fetchPddGoodsList(page, title, 0)),
    keepsLinks: true,
    shareWord: wordAsLink,
  },
  dy: {
    accent: 'var(--text)',
    goodsIdOf: dyGoodsIdOf,
    // Of several banners the first is the main picture once more.
    pictures: (main, banners) => [main, ...banners.slice(banners.length > 1 ? 1 : 0)],
    // Half of a title finds more.
    findSimilar: (title) => douyinApi.fetchDyGoodsList(1, title.slice(0, Math.floor(title.length / 2)), 0),
    needsLayoutForSimilar: true,
    shareWord: wordAsLink,
  },
  vip: {
    accent: '#ff3295',
    goodsIdOf: (goods) =>
      goodsIdIn(goods.detailList) ||
      firstText(['productId', 'itemId', 'goodsId', 'originalProductId'])(goods),
    pictures: bannersOnly,
    findSimilar: vipApi.fetchSimilarVipGoods,
    keepsLinks: true,
    needsDetailForLinks: true,
    shareWord: ({ shortUrl }, goodsId) => ({
      klUrl:
        shortUrl &&
        settings.vipMobileHost &&
        encodeURIComponent(`${settings.vipMobileHost}?goodsId=${goodsId}`),
      shortUrl,
    }),
    staysWhenGone: true,
  },
  idleFish: {
    accent: '#ffd100',
    goodsIdOf: firstText(['goodsId', 'productId', 'originalProductId']),
    pictures: mainFirst,
    findSimilar: (title) => oneOfTwoPages((page) => ifGoodsApi.fetchIfGoodsList(page, title)),
    shareWord: ({ klUrl, shortUrl }) => ({ klUrl, shortUrl: shortUrl || klUrl }),
    needsLayoutToSell: true,
  },
}

const productIdIn = (info: unknown) => (isRecord(info) ? firstText(['productId'])(info) : '')
const goodsIdIn = (list: unknown) =>
  Array.isArray(list) && isRecord(list[0]) ? firstText(['goodsId'])(list[0]) : ''
