/*
 * Gathers the laid-out pages into one array, two of them built here and the rest imported. Each
 * page built here pairs an id with a list of components, and links elsewhere refer to that id, so
 * it must stay the same when a page is edited. Loading the module already runs a search for goods,
 * since the gifts on the New Year page are chosen once and then stay fixed.
 */
import { banner, icon } from '../../pictures/addresses.ts'
import { findGoods } from '../platforms/goods.ts'
import { campaign } from './campaign.ts'
import { cardDesign } from './cardDesign.ts'
import { goodsPage } from './goodsPage.ts'
import { linkTypesPage } from './linkTypes.ts'
import { mallPage } from './mallPage.ts'
import { round } from './round.ts'

/** Single pages that the operator has laid out, by id. */
const platforms = [
  { name: '精选', platform: 'local' },
  { name: '淘宝', platform: 'tb' },
  { name: '京东', platform: 'jd' },
  { name: '拼多多', platform: 'pdd' },
  { name: '抖音', platform: 'dy' },
  { name: '唯品会', platform: 'vip' },
  { name: '闲鱼', platform: 'idleFish', icon: 'assets/images/mall/idleFish.png' },
  { name: '自营', platform: 'mall' },
  { name: '美团', platform: 'mt' },
]

/**
 * The radius is half the height, 19 of 38, which makes the ends of the bar full half circles.
 * Change both together.
 */
const searchBar = {
  id: 'AppSearchBar',
  property: {
    barType: '0',
    placeholder: '搜全网，领隐藏券',
    height: 38,
    borderRadius: 19,
    style: { paddingTop: 4, paddingBottom: 4, paddingLeft: 4, paddingRight: 12 },
  },
}

/** Each of the goods in a card of its own. */
const goodsRow = {
  marginLeft: 12,
  marginRight: 12,
  marginBottom: 8,
  ...round(12),
}

/** Search results over all platforms: the strip of platforms, a sort bar and a list each. */
const searchResults = {
  id: 3,
  property: {
    components: [
      searchBar,
      { id: 'SearchTabBar', property: { platforms, showSort: true } },
      { id: 'AppSearchProductList', property: { itemType: '0', layoutType: 'oneCol', style: goodsRow } },
    ],
  },
}

/**
 * For tabs that share the two-column layout. Tabs with another itemType are written out in the
 * list instead, as they leave out layoutType or add a style.
 */
const goodsTab = (title: string, dataType: string) => ({
  title,
  dataType,
  itemType: '32',
  layoutType: 'twoCol',
})

/**
 * Takes the first match for each keyword, so the card gets at most four goods. Cutting with slice,
 * not reading index 0, matters for a keyword without a match: it gives an empty array, which
 * flatMap drops, where an index would leave undefined and break the reading of ids below. Nothing
 * removes duplicates if two keywords find the same goods.
 */
const gifts = ['每日坚果', '龙井', '车厘子', '夏威夷果'].flatMap((keyword) =>
  findGoods('tb', { keyword }).slice(0, 1),
)

/**
 * The id 12 is also written into links as /customDirPage?id=12, in the tab bar of the main
 * template and in the page of link types, so all of them have to change together. Links to the
 * campaign and the goods page read the id from the imported object and follow by themselves.
 */
const newYearGoods = {
  id: 12,
  property: {
    page: { backgroundImage: '' },
    components: [
      {
        id: 'AppSearchBar',
        property: { barType: '1', text: '年货会场', textSize: 18, backgroundColor: '', style: {} },
      },
      {
        id: 'AppCarousel',
        property: {
          autoData: false,
          height: 130,
          interval: 4,
          indicator: 'dot',
          style: { marginLeft: 12, marginRight: 12, borderRadius: 12 },
          items: [
            {
              imgUrl: banner('702x260', '年货会场 大额券', '满 199 再减 30', 'fruit,nuts', 8),
              url: '/listBigCoupon',
            },
            {
              imgUrl: banner('702x260', '新年新衣', '全场包邮 七天无理由', 'dress,sneaker', 7),
              url: '/listBrandSale',
            },
            {
              imgUrl: banner('702x260', '分享赚佣金', '好友领红包 你拿奖励', 'headphones,mug', 6),
              url: `/customDirPage?id=${campaign.id}`,
            },
          ],
        },
      },
      {
        id: 'AppNewUserZone',
        property: {
          url: '/zeroBuyPage',
          packetImg: banner('375x244', '新人红包', '外卖立减', 'burger', 0),
          packetUrl: '/waimaiNewPage',
          style: { marginTop: 12, marginBottom: 8, marginLeft: 12, marginRight: 12 },
        },
      },
      {
        id: 'TitleBar',
        property: {
          title: '过年送什么',
          description: '坚果、茶礼、车厘子，体面又实惠',
          titleWeight: 600,
          marginLeft: 16,
          height: 56,
          more: { show: true, type: 'all', text: '更多', url: '/listTop' },
        },
      },
      { id: 'Divider', property: { height: 12, borderType: 'dashed', paddingType: 'horizontal' } },
      {
        id: 'AppProductCard',
        property: {
          layoutType: 'oneColSmallImg',
          spuIds: gifts.map(({ id }) => id).join(),
          leftLabel: '店长推荐',
          rightLabel1: '券后更省',
          btnBuy: { text: '马上抢', bgBeginColor: '#ff9a3c', bgEndColor: '#ff5722' },
          style: { marginLeft: 12, marginRight: 12 },
        },
      },
      {
        id: 'PromotionArticle',
        property: { id: 1, style: { ...goodsRow, paddingLeft: 12, paddingRight: 12 } },
      },
      {
        id: 'AppProductList',
        property: {
          showTabBar: true,
          detailId: goodsPage.id,
          list: [
            goodsTab('年货零食水果专场', 'listTbGoods|6'),
            goodsTab('全家囤货食品清单', 'searchPdd|6'),
            goodsTab('新年服饰焕新清单', 'searchDy|1'),
            goodsTab('冬日暖居床品毛毯', 'searchPdd|9'),
            goodsTab('数码家电以旧换新', 'searchDy|7'),
            { title: '自营年货', dataType: 'listMallGoods|6', itemType: '40' },
            { title: '店长精选', dataType: 'listTbGoods|7', itemType: '99', itemStyle: cardDesign },
          ],
          style: { paddingLeft: 8, paddingRight: 8 },
        },
      },
      {
        id: 'FloatingActionButton',
        property: {
          list: [
            { text: '购物车', imgUrl: icon('bag', 0), url: '/mallCartPage' },
            { text: '我的足迹', imgUrl: icon('sneaker', 5), url: '/footPage' },
            { text: '领大额券', imgUrl: icon('tissue', 3), url: '/listBigCoupon' },
          ],
        },
      },
    ],
  },
}

/**
 * A new page has to be added here as well as defined, with an id that no other entry uses. Taken
 * so far are 3, 12, 13 and 15, besides those that goodsPage and campaign bring along.
 */
export const pages = [searchResults, newYearGoods, goodsPage, linkTypesPage, campaign, mallPage]
