/*
 * Lists sample sections for one gallery group, each showing a view under fixed properties. Most
 * entries hand a title, a component's name and its properties to `component`; the floating views
 * are drawn directly inside the box from `pageOf`. The gallery imports the group eagerly, so the
 * whole list is built at load, before the group is opened. A title also serves as React key and
 * label of its section, so no two titles here may be equal.
 */
import type { ReactNode } from 'react'
import { DiyFloatingActionButton } from '#/pages/DiyFloatingActionButton.tsx'
import { DiyPopover } from '#/pages/media/DiyPopover.tsx'
import { round } from '../../sandbox/data/pages/round.ts'
import { banner, icon } from '../../sandbox/pictures/addresses.ts'
import type { Section } from './frame/GalleryPage.tsx'
import { serverComponent as component } from './frame/serverComponent.tsx'
import video from './frame/video.webm'

/**
 * Spread last into `block`, so a property of the same name that `round` returns would win over the
 * ones written there.
 */
const corners = round(12)
const block = {
  marginTop: 8,
  marginLeft: 12,
  marginRight: 12,
  paddingBottom: 5,
  bgColor: '#ffffff',
  ...corners,
}

const slides = [
  { imgUrl: banner('702x276', '年货节 五折起', '领券再减 最高返20%', 'nuts,snacks', 0), url: '/listTb' },
  { imgUrl: banner('702x276', '数码焕新季', '以旧换新 六期免息', 'phone,headphones', 6), url: '/listJd' },
  { imgUrl: '', url: '/listJd' },
]

/**
 * The goods are one text of ids parted by commas, not an array. Each layout section spreads this
 * object and adds only `layoutType`, so the sections differ in nothing else.
 */
const picked = {
  spuIds: '100066,100070,100012,100033',
  leftLabel: '店长推荐',
  rightLabel1: '券后更省',
  rightLabel2: '今日更新',
  btnBuy: { text: '马上抢', bgBeginColor: '#ff9a3c', bgEndColor: '#ff5722' },
  style: { marginLeft: 12, marginRight: 12 },
}

/** For what floats over a page. */
function pageOf(children: ReactNode) {
  // `relative` makes this box the frame for absolutely positioned children, and `overflow-hidden`
  // cuts off what sticks out. The negative margin cancels the `p-4` of the gallery page, so the
  // box reaches both edges of the screen.
  return <div className="relative -mx-4 h-[440px] overflow-hidden bg-fill">{children}</div>
}

/**
 * Shown first without a direction and then with `horizontal`, so the first of the two sections
 * depends on the view's default.
 */
const shortcuts = [
  { text: '购物车', imgUrl: icon('bag', 0), url: '/mallCartPage' },
  { text: '我的足迹', imgUrl: icon('sneaker', 5), url: '/footPage' },
]

/**
 * The order here is the order on the page. The mapped lists put their value into the title to keep
 * it unique, as in `Picked goods: twoCol`.
 */
export const sections: Section[] = [
  component('Brands on sale', 'AppBrandImageBar', { style: block }),
  component('Coupons that many take', 'AppPeopleBuyImageBar', { style: block }),
  component('Goods that cost new users nothing', 'AppZeroBuyImageBar', { style: block }),
  component('Zone for new users', 'AppNewUserZone', {
    url: '/zeroBuyPage',
    packetImg: banner('375x244', '新人红包', '外卖立减', 'burger', 0),
    packetUrl: '/waimaiNewPage',
    style: { marginLeft: 12, marginRight: 12 },
  }),
  component('Zone for new users without pictures', 'AppNewUserZone', {
    title: '新人专享福利专区 限时开放 名额有限先到先得',
  }),
  ...['twoCol', 'oneColSmallImg', 'oneColBigImg', 'oneRow'].map((layoutType) =>
    component(`Picked goods: ${layoutType}`, 'AppProductCard', { ...picked, layoutType }),
  ),
  component('Picked goods without a button', 'AppProductCard', {
    spuIds: '100066',
    layoutType: 'oneColSmallImg',
  }),
  ...['number', 'dot', 'none'].map((indicator) =>
    component(`Slides of the template: ${indicator}`, 'AppCarousel', {
      autoData: false,
      items: slides,
      indicator,
      autoplay: false,
      height: 138,
      style: { marginLeft: 12, marginRight: 12, borderRadius: 12 },
    }),
  ),
  component('Banners', 'AppCarousel', { autoDataType: 1, style: { marginLeft: 12, marginRight: 12 } }),
  component('Tiles', 'AppCarousel', { autoDataType: 2, style: { marginLeft: 12, marginRight: 12 } }),
  component('One picture', 'AppImageActivity', {
    imgUrl: banner('750x240', '冬日暖居计划', '四件套 冬被 放心试睡', 'bedding,towel', 5),
    borderRadius: 16,
    style: { marginLeft: 12, marginRight: 12, borderTopLeftRadius: 0 },
  }),
  component('Article with goods', 'PromotionArticle', {
    id: 1,
    url: '/listTb',
    style: { marginLeft: 12, marginRight: 12 },
  }),
  component('Activity that users share', 'AppActivityPage', {
    linkType: 2,
    url: '2024',
    buttonLabel: '立即领红包',
    textArea: '复制 #pwd#，打开淘宝就能领',
    textAreaColor: '#fff1e6',
    style: { marginLeft: 12, marginRight: 12 },
  }),
  component('Video', 'VideoPlayer', { videoUrl: video }),
  component('Video that is gone', 'VideoPlayer', { videoUrl: '/none.webm', style: { height: 160 } }),
  component('Video without an address', 'VideoPlayer', { style: { height: 160 } }),
  {
    title: 'Popover',
    view: pageOf(
      <DiyPopover
        property={{
          list: [
            {
              imgUrl: banner('600x700', '年货节', '大额券限量发放', 'nuts,snacks', 0),
              url: '/listBigCoupon',
            },
            { imgUrl: '/none.png' },
          ],
        }}
      />,
    ),
  },
  {
    title: 'Shortcuts in a column',
    view: pageOf(<DiyFloatingActionButton property={{ list: shortcuts }} />),
  },
  {
    title: 'Shortcuts in a row',
    view: pageOf(<DiyFloatingActionButton property={{ list: shortcuts, direction: 'horizontal' }} />),
  },
]
