/*
 * Declares the channel pages as settings for channelPage: a look, one or more lists and a way to
 * draw a row. Pages whose tabs are fixed pass their lists directly; the others pass a load
 * function that first fetches what the tabs are made from. The fetchPage of a list closes over its
 * category, so its caller hands in no more than a page number. Goods are mostly drawn through
 * goodsRow, while small packs and brands have row components of their own.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { channelListApi } from '#/services/platforms/ChannelListApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { promotionPicture } from '#/ui/picture/promotionPicture.ts'
import { fade } from '#/ui/style/colours.ts'
import { mixColours } from '#/ui/style/mixColours.ts'
import { BrandRow } from './BrandRow.tsx'
import { channelPage } from './channelPage.tsx'
import { goodsRow } from './goodsRow.tsx'
import { loadCustomChannel } from './loadCustomChannel.ts'
import { MiniGoodsRow } from './MiniGoodsRow.tsx'
import { taobaoCategories } from './taobaoCategories.ts'

/**
 * Runs from the glow colour into the plain page colour within the first 260px, whatever the height
 * of the page.
 */
const glow = 'linear-gradient(var(--glow), var(--page) 260px)'

export const BigCouponListPage = channelPage({
  title: '大额券热卖清单',
  background: glow,
  async load() {
    const floors = await channelListApi.fetchLargeCouponCate()
    return {
      lists: floors.map(({ title, config }) => ({
        title,
        fetchPage: (page) => channelListApi.fetchLargeCouponList(page, config.url),
      })),
    }
  },
  row: goodsRow(2),
})

export const TopListPage = channelPage({
  title: '实时榜单',
  titleColour: 'var(--on-main)',
  background: 'linear-gradient(var(--main) calc(var(--inset-top) + 56px), var(--page) 0)',
  async load() {
    const categories = await channelListApi.fetchRankingCate()
    return {
      lists: categories.map(({ title, cid = null }) => ({
        title,
        // The list kind depends on the title the server sends: '全天榜' asks for 2, every other title
        // for 1. A category without a cid is asked for with null.
        fetchPage: (page) => channelListApi.fetchRankingList(page, cid, title === '全天榜' ? 2 : 1),
      })),
    }
  },
  row: goodsRow(1, 16),
})

/** The low-price channel. Its cards are those that the page is opened with. */
export const NineListPage = channelPage({
  title: '低价好货',
  background: `linear-gradient(var(--main), ${fade('var(--main)', 0.7)}) var(--page)`,
  textColour: 'var(--on-main)',
  async load({ cacnt, itype = 0, crr = 8 }: ArgumentsOf<'/listNine'>) {
    // Unlike the defaults above, which replace only undefined, this also turns a count of 0 into
    // one column. The same number goes to the cards and to the page, so both agree on the layout.
    const columns = cacnt || 1
    const categories = await channelListApi.fetchNineCate()
    return {
      lists: categories.map(({ title, id }) => ({
        title,
        fetchPage: (page) => channelListApi.fetchNineList(page, id),
      })),
      row: goodsRow(itype, crr, columns),
      columns,
    }
  },
  row: goodsRow(0),
})

export const InspectGoodsListPage = channelPage({
  banner: promotionPicture('inspect-goods'),
  background: `linear-gradient(#39a638, ${mixColours('#39a638', 70, 'var(--page)')})`,
  textColour: '#ffffff',
  lists: [{ cid: 0, name: '精选' }, ...taobaoCategories].map(({ cid, name }) => ({
    title: name,
    // Cid 0 belongs to the '精选' tab, which is put before the 13 shared categories and makes 14
    // tabs.
    fetchPage: (page) => taobaoApi.fetchTaoGoodsList(page, cid, 1),
  })),
  row: goodsRow(31, 8, 2),
  columns: 2,
})

/** A channel that the operator has put together himself. */
export const CustomGoodsListPage = channelPage({
  banner: '',
  background: 'var(--page)',
  load: ({ link = '' }: ArgumentsOf<'/kuCustomPage'>) => loadCustomChannel(link),
  row: goodsRow(6, 15),
  spacing: 15,
  hasBackToTop: true,
})

/** Small packs to try. */
export const MiniListPage = channelPage({
  banner: promotionPicture('mini-list'),
  background: mixColours('#ff9a4d', 22, 'var(--page)'),
  lists: [{ fetchPage: (page) => channelListApi.fetchMiniList(page, null) }],
  row: (item) => <MiniGoodsRow item={item} />,
  spacing: 15,
  hasBackToTop: true,
})

export const BrandSalePage = channelPage({
  title: '品牌特卖',
  background: glow,
  lists: taobaoCategories.map(({ cid, name }) => ({
    title: name,
    fetchPage: (page) => channelListApi.fetchBrandList(page, cid),
  })),
  row: (brand) => <BrandRow brand={brand} />,
  spacing: 12,
})
