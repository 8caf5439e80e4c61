/*
 * Builds sections for menu, notice, title and picture components, each given as a component id
 * with the properties a server page would send. The ten entries made from names and drawings are
 * shared by several menus, which take slices of them to get different counts. The component helper
 * copies just the outermost object of the properties, so a view that changed an entry would change
 * it for the other menus too.
 */
import { round } from '../../sandbox/data/pages/round.ts'
import { banner, icon } from '../../sandbox/pictures/addresses.ts'
import type { Section } from './frame/GalleryPage.tsx'
import { serverComponent as component } from './frame/serverComponent.tsx'

/**
 * Paired with names by position, so both lists need the same length and order: 'bag' goes with the
 * first name, 'tissue' with the last.
 */
const drawings = ['bag', 'phone', 'fruit', 'speaker', 'dress', 'book', 'snacks', 'serum', 'burger', 'tissue']
const names = ['淘宝', '京东', '拼多多', '抖音', '唯品会', '闲鱼', '九块九', '热销榜', '外卖红包', '大额券']

/**
 * The remainder test turns the badge on for the indexes 2 and 6 alone; the other entries carry a
 * badge with show set to false.
 */
const entries = names.map((title, index) => ({
  title,
  url: '/listTb',
  iconUrl: icon(drawings[index] ?? '', index),
  badge: { show: index % 4 === 2, text: '补贴', textColor: '#ffffff', bgColor: '#ff4d4f' },
}))

/**
 * Spread last into the styles that use it, so its keys win over equal ones written before it.
 */
const corners = round(12)

/**
 * The first swiper gets twelve entries, the ten and the first two again, while the second gets no
 * list at all. In the rows, the spread entry comes first so that the title and url written after
 * it replace its own. The last tab of the first grid is empty on purpose of showing that state.
 */
export const sections: Section[] = [
  component('Swiper with two pages', 'AppMenuSwiper', {
    text: '常用服务',
    iconSize: 46,
    list: [...entries, ...entries.slice(0, 2)],
    style: { marginLeft: 12, marginRight: 12, paddingBottom: 6, bgColor: '#ffffff', ...corners },
  }),
  component('Swiper without entries', 'AppMenuSwiper', { iconSize: 10 }),
  component('Grid with tabs', 'AppMenuTabGrid', {
    tabs: [
      { name: '购物', list: entries.slice(0, 7) },
      { name: '生活', list: entries.slice(7) },
      { name: '还没有', list: [] },
    ],
    tabColor: '#333333',
    style: { paddingTop: 8 },
  }),
  component('Grid with compact tabs, icons alone', 'AppMenuTabGrid', {
    tabs: [
      { name: '购物', list: entries.slice(0, 5) },
      { name: '生活', list: entries.slice(5) },
    ],
    layout: 'icon',
    tabLayout: 'compact',
    tabBarBgColor: '#fff4ea',
    tabActiveBgColor: '#ff5722',
  }),
  component('Soft cells', 'AppGradientMenuGrid', {
    column: 4,
    list: entries.slice(0, 8),
    style: { marginLeft: 12, marginRight: 12 },
  }),
  component('Hot words', 'AppHotWordBar', {
    list: ['保温杯', '车厘子', '四件套', '蓝牙耳机', '羽绒服', '取暖器'].map((title, index) => ({
      title,
      url: '/searchResult',
      iconUrl: index === 0 ? icon('mug', 3) : '',
      titleColor: index === 1 ? '#333333' : '',
    })),
    itemBgColor: '#fff4ea',
    itemBorderColor: '#ffd9b3',
  }),
  component('Rows', 'AppMenuList', {
    list: [
      { ...entries[0], title: '我的订单', subtitle: '有红包待领取', subtitleShimmer: true },
      { ...entries[1], title: '联系客服', url: '/customer', subtitle: '不显示' },
    ],
    style: { marginLeft: 12, marginRight: 12, ...corners },
  }),
  component('Notice', 'NoticeBar', {
    iconUrl: icon('speaker', 2),
    contents: [{ text: '新人首单额外返五元', url: '/helpFanliPage' }],
  }),
  component('Long notice whose icon is missing', 'NoticeBar', {
    iconUrl: '/pictures/none.svg',
    contents: [{ text: '下单后先别急着走，回到订单中心拆红包，返利更多一点', url: '/helpFanliPage' }],
    style: { bgType: 'none' },
  }),
  component('Title', 'TitleBar', {
    title: '过年送什么',
    description: '坚果、茶礼、车厘子，体面又实惠',
    titleWeight: 600,
    height: 56,
    more: { show: true, type: 'all', text: '更多', url: '/listBigCoupon' },
  }),
  component('Title over a picture', 'TitleBar', {
    title: '品牌特卖',
    titleColor: '#ffffff',
    textAlign: 'center',
    height: 48,
    bgImgUrl: banner('750x96', ' ', ' ', 'dress', 5),
  }),
  ...['solid', 'dashed', 'dotted', 'none'].map((borderType) =>
    component(`Line: ${borderType}`, 'Divider', { borderType, paddingType: 'horizontal', height: 12 }),
  ),
  component('Picture with links', 'HotZone', {
    imgUrl: banner('750x320', '冬日暖居计划', '四件套 冬被 放心试睡', 'bedding,towel', 5),
    list: [
      { left: 0, top: 0, width: 180, height: 160, url: '/listBrandSale' },
      { left: 195, top: 0, width: 180, height: 200, url: '/listTb' },
    ],
  }),
  component('Cube', 'AppMagicCube', {
    row: 2,
    column: 4,
    space: 8,
    borderRadiusTop: 12,
    borderRadiusBottom: 12,
    list: [
      cubeCell(0, 0, 2, 2, 'burger'),
      cubeCell(2, 0, 2, 1, 'dress'),
      cubeCell(2, 1, 1, 1, 'phone'),
      cubeCell(3, 1, 1, 1, 'none'),
    ],
  }),
  component('Rankings and flash rounds', 'AppTopMagicCube', {
    style: { marginLeft: 12, marginRight: 12, ...corners },
  }),
]

/**
 * Positions and sizes count cells of the cube, not pixels. The four calls above cover 4 + 2 + 1 +
 * 1 = 8 cells, which fills two rows of four without overlap. A function declaration is needed
 * here, because sections calls it while the module loads, before this line is reached.
 */
function cubeCell(left: number, top: number, width: number, height: number, kind: string) {
  // A cell of 2 by 1 asks for a picture of 376x188. The kind 'none' gives an empty address, for a
  // cell without a picture.
  const imgUrl = kind === 'none' ? '' : banner(`${width * 188}x${height * 188}`, ' ', ' ', kind, left)
  return { left, top, width, height, imgUrl, url: '/listTb' }
}
