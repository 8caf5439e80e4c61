/*
 * Turns a table of links into one menu page, so that the different link types can be tried from a
 * single place. Each row becomes a menu entry through one map when the module loads, and the page
 * object takes the finished list between a title bar and a list of goods.
 */
import { menuIcon } from '../../pictures/addresses.ts'
import { round } from './round.ts'

/** A link of every type, as operators set them. */
const links: [title: string, linkType: number, url: string, icon: string, isLogin?: boolean][] = [
  ['应用内页面', 0, '/customDirPage?id=12', 'house'],
  ['网页', 1, 'https://example.com/', 'squares'],
  ['淘宝活动', 2, '2024', 'bag', true],
  ['已结束的淘宝活动', 2, 'over', 'clock', true],
  ['其他应用', 3, 'weixin://', 'share'],
  ['闲鱼会场', 5, '520', 'fire', true],
  ['抖音商城', 6, 'snssdk1128://goods', 'star'],
  ['淘宝外卖红包', 7, 'tb-1', 'gift', true],
  ['淘宝闪购小程序', 8, 'tb-1', 'gift', true],
  ['美团外卖红包', 9, 'mt-1', 'gift', true],
  ['微信小程序', 10, 'gh_0123456789ab|pages/index/index', 'squares'],
  ['京东商品', 11, '100066', 'bag', true],
  ['话费优惠', 12, 'phone', 'phone', true],
  ['京东外卖', 13, '1', 'gift', true],
  ['滴滴打车', 14, 'ride-1', 'truck', true],
  ['拼多多红包', 15, '', 'ticket', true],
  ['附近美食', 16, 'elm', 'location', true],
]

/**
 * The position of a row goes to menuIcon, so a row put in the middle changes that number for those
 * after it. The third row, for instance, calls menuIcon('bag', 2). Rows without a fifth value get
 * isLogin false, not undefined.
 */
const list = links.map(([title, linkType, url, icon, isLogin = false], index) => ({
  title,
  linkType,
  url,
  isLogin,
  iconUrl: menuIcon(icon, index),
  appBarTitle: title,
  showAppBar: true,
}))

/** A page with all of these links. Those of type 4 are offers of Meituan, which stand below. */
export const linkTypesPage = {
  id: 13,
  property: {
    components: [
      {
        id: 'AppSearchBar',
        property: { barType: '1', text: '出口', textSize: 18, backgroundColor: '', style: {} },
      },
      {
        id: 'AppMenuList',
        property: { list, style: { marginLeft: 12, marginRight: 12, bgColor: '#ffffff', ...round(12) } },
      },
      {
        id: 'AppProductList',
        property: {
          dataType: 'searchMt',
          itemType: '4',
          layoutType: 'oneCol',
          style: { marginTop: 8, marginLeft: 12, marginRight: 12, ...round(12) },
        },
      },
    ],
  },
}
