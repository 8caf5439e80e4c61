/*
 * Describes the home page as plain data: settings of the page, cells of the navigation bar, and
 * components in the order in which they follow each other. Each component is an `id` with a
 * `property` object of its own shape, and most entries lead on through a `url` inside the
 * application. The object is built once, on import, with small helpers for what repeats, such as
 * badges, tabs and the look of a card. Article ids in the notices must exist among the articles,
 * and a new entry in the menu only needs a line in `shortcuts`.
 */
import { banner, icon } from '../../pictures/addresses.ts'
import { round } from './round.ts'

/**
 * The white box that the menu, the cube below the notices and the titled goods bars have in
 * common. It has no corners of its own; each use adds `round(12)`. Margins of 12 at the sides keep
 * these boxes in line with the carousel.
 */
const card = { marginTop: 8, marginLeft: 12, marginRight: 12, bgColor: '#ffffff' }
/** Goods under a title count their room twice. */
const block = { ...card, ...round(12), paddingBottom: 5 }

/**
 * Twenty entries, twice the 5 by 2 that the `AppMenuSwiper` below is set to, so they fill two
 * screens of it. Adding one more would start a third. The order here is the order in the menu,
 * which puts the platforms first. An entry without a `badge` simply lacks the key.
 */
const shortcuts = [
  { title: '淘宝', url: '/listTb', iconUrl: icon('bag', 0) },
  { title: '京东', url: '/listJd', iconUrl: icon('phone', 8) },
  { title: '拼多多', url: '/listPdd', iconUrl: icon('fruit', 8), badge: badge('补贴') },
  { title: '抖音', url: '/listDy', iconUrl: icon('speaker', 6) },
  { title: '唯品会', url: '/listVipShop', iconUrl: icon('dress', 7) },
  { title: '闲鱼', url: '/listIf', iconUrl: icon('book', 1) },
  { title: '自营商城', url: '/customDirPage?id=15', iconUrl: icon('towel', 2) },
  { title: '商城分类', url: '/mallCategoryPage', iconUrl: icon('storage', 1) },
  {
    title: '实时榜单',
    url: '/listRanking?showArrowBack=true',
    iconUrl: icon('serum', 0),
    badge: badge('爆'),
  },
  { title: '外卖红包', url: '/waimaiNewPage', iconUrl: icon('burger', 1) },
  { title: '霸王餐', url: '/baodanListPage', iconUrl: icon('noodles', 7) },
  { title: '低价好货', url: '/listNine', iconUrl: icon('snacks', 1) },
  { title: '大额券', url: '/listBigCoupon', iconUrl: icon('tissue', 3) },
  { title: '品牌特卖', url: '/listBrandSale', iconUrl: icon('sneaker', 5) },
  { title: '整点秒杀', url: '/listDdq', iconUrl: icon('watch', 0) },
  { title: '附近团购', url: '/listDyLocal', iconUrl: icon('hotpot', 1) },
  { title: '捡漏清单', url: '/listPickLeak', iconUrl: icon('mug', 3) },
  { title: '小样种草', url: '/listMini', iconUrl: icon('perfume', 7) },
  { title: '新人0元购', url: '/zeroBuyPage', iconUrl: icon('mug', 0), badge: badge('0元') },
  { title: '签到', url: '/signInPage', iconUrl: icon('nuts', 1) },
]

/**
 * Has to stay a function declaration: `shortcuts` above calls it while the module loads, and a
 * constant holding an arrow function could not be used before its own line. All badges share the
 * same white on red, so only the words are passed.
 */
function badge(text: string) {
  return { show: true, text, textColor: '#ffffff', bgColor: '#ff4d4f' }
}

/** The home tab, from the search bar down to an endless list of goods. */
export const homePage = {
  page: { theme: 'default', showNavigationBar: true, backgroundImage: '' },
  navigationBar: {
    otherCells: [
      {
        type: 'text',
        text: 'Vantrel',
        textColor: '#ff7800',
        left: 0,
        top: 0,
        width: 4,
        height: 1,
        textShimmer: true,
      },
      { type: 'msgCenter', left: 7, top: 0, width: 1, height: 1, msgCenterColor: '#ff7800' },
    ],
  },
  components: [
    {
      id: 'AppSearchBar',
      property: {
        barType: '0',
        placeholder: '搜索商品或粘贴宝贝标题',
        height: 38,
        borderRadius: 19,
        buttonText: '搜索',
        showHotKeywords: true,
        borderColor: '#ff7800',
        style: { paddingTop: 4, paddingBottom: 4, paddingLeft: 12, paddingRight: 12 },
      },
    },
    {
      id: 'AppCarousel',
      property: {
        autoData: false,
        height: 138,
        interval: 4,
        indicator: 'dot',
        style: { marginTop: 8, marginLeft: 12, marginRight: 12, borderRadius: 12, ...round(12) },
        items: [
          {
            imgUrl: banner('702x276', '年货节 六折起', '领券再减 最高返20%', 'nuts,snacks', 0),
            url: '/listBigCoupon',
          },
          {
            imgUrl: banner('702x276', '冬日暖居计划', '四件套 冬被 放心试睡', 'bedding,towel', 5),
            url: '/listInspectGoods',
          },
          {
            imgUrl: banner('702x276', '数码焕新季', '以旧换新 六期免息', 'phone,headphones', 6),
            url: '/listJdRanking?showArrowBack=true',
          },
        ],
      },
    },
    {
      id: 'AppMenuSwiper',
      property: {
        column: 5,
        row: 2,
        iconSize: 46,
        list: shortcuts,
        style: { ...card, ...round(12), paddingTop: 10, paddingBottom: 6 },
      },
    },
    {
      id: 'NoticeBar',
      property: {
        textSize: 13,
        textColor: '#8a5a2b',
        contents: [
          { text: '下单后先别急着走，回到订单中心拆红包，返利更多一点', url: '/helpFanliPage' },
          { text: '保温杯怎么挑？七家店一起比', url: '/articlePage?id=3' },
          { text: '返利什么时候到账', url: '/articlePage?id=2' },
        ],
        style: { bgType: 'none', marginTop: 4, marginBottom: 0, marginLeft: 6, marginRight: 6 },
      },
    },
    {
      id: 'AppTopMagicCube',
      property: { style: { ...card, ...round(12), paddingLeft: 4, paddingRight: 4 } },
    },
    {
      id: 'AppMagicCube',
      property: {
        row: 1.3,
        column: 4,
        space: 8,
        borderRadiusTop: 12,
        borderRadiusBottom: 12,
        style: { bgType: 'none', marginTop: 4, marginLeft: 8, marginRight: 8 },
        list: [
          {
            left: 0,
            top: 0,
            width: 2,
            height: 1.3,
            url: '/waimaiNewPage',
            imgUrl: banner('375x244', '外卖红包', '天天可领', 'burger', 1),
          },
          {
            left: 2,
            top: 0,
            width: 2,
            height: 1.3,
            url: '/listVipShop',
            imgUrl: banner('375x244', '大牌特卖', '六折起', 'dress', 7),
          },
        ],
      },
    },
    { id: 'AppZeroBuyImageBar', property: { style: block } },
    { id: 'AppBrandImageBar', property: { style: block } },
    { id: 'AppPeopleBuyImageBar', property: { style: block } },
    {
      id: 'AppHotWordBar',
      property: {
        borderRadius: 14,
        fontSize: 12,
        list: ['保温杯', '车厘子', '四件套', '蓝牙耳机', '连衣裙'].map((title) => ({
          title,
          url: `/searchResult?keyword=${title}`,
        })),
        style: { bgType: 'none', marginTop: 4, marginLeft: 8, marginRight: 8 },
      },
    },
    {
      id: 'AppProductList',
      property: {
        showTabBar: true,
        list: [
          goodsTab('精选', '猜你喜欢', 'listTbGoods', 'twoCol'),
          goodsTab('京东', '自营次日达', 'listJdGoods', 'twoCol'),
          goodsTab('拼多多', '百亿补贴', 'searchPdd', 'oneCol'),
          goodsTab('抖音', '直播同款', 'searchDy', 'twoCol'),
          goodsTab('唯品会', '品牌特卖', 'listVipGoods', 'oneCol'),
        ],
        style: { marginLeft: 8, marginRight: 8, marginBottom: 8 },
      },
    },
  ],
}

/**
 * Makes one tab of the goods list at the foot of the page. `dataType` names the source of its
 * goods and `layoutType` how they are arranged, independently of each other: the tabs for 拼多多 and
 * 唯品会 use one column, the others two. It is declared as a function because `homePage` calls it on
 * import, further up.
 */
function goodsTab(title: string, desc: string, dataType: string, layoutType: string) {
  // The kind of card follows from the layout, so a tab cannot combine one with the wrong other.
  // Any layout but `twoCol` gets '4', a misspelt one included. Both are strings, not numbers.
  const itemType = layoutType === 'twoCol' ? '32' : '4'
  // `layoutType` is handed on beside the `itemType` derived from it, so a change of layout belongs
  // in the call and not here. The grey of the description is the same for all tabs.
  return { title, desc, descColor: '#999999', dataType, itemType, layoutType }
}
