import { round } from './round.ts'

const card = { marginTop: 8, marginLeft: 8, marginRight: 8, bgColor: '#ffffff', ...round(12) }
const padded = { ...card, paddingTop: 12, paddingBottom: 12, paddingLeft: 12, paddingRight: 12 }

const feeTag = { paddingTop: 2, paddingBottom: 2, paddingLeft: 6, ...round(4) }

/** Parts of the card lie on a grid of fifteen columns: 2 is the title, 3 the price, 4 the rebate, 5 the sales. */
const parts = [
  { itemType: 3, left: 0, top: 0, width: 9, height: 2, priceEndSize: 26, priceEndColor: '#ff4d4f' },
  { itemType: 5, left: 9, top: 0, width: 6, height: 2, salePrefix: '已售', saleAlign: '2' },
  { itemType: 2, left: 0, top: 2, width: 15, height: 2.6, titleSize: 16, titleBold: true, titleLine: 2 },
  { itemType: 4, left: 0, top: 4.8, width: 4, height: 1.2, feePrefix: '返 ¥', style: feeTag },
]

/** Goods as the operator lays them out, in place of the page that comes with the application. */
export const goodsPage = {
  id: 21,
  property: {
    components: [
      { id: 'AppDetailBanner', property: {} },
      { id: 'AppDetail', property: { list: parts, column: 15, row: 6, style: padded } },
      { id: 'AppDetailCoupon', property: { textColor: '#ff4d4f', buttonText: '领券购买', style: padded } },
      { id: 'AppDetailTop', property: { style: { ...padded, bgColor: '#fdf8e6' } } },
      { id: 'AppDetailDesc', property: { style: padded } },
      { id: 'AppPriceTrend', property: { style: card } },
      { id: 'AppDetailShop', property: { style: padded } },
      { id: 'AppDetailImage', property: { isExpanded: true, style: padded } },
      { id: 'AppDetailSimilar', property: {} },
      { id: 'AppDetailTabBar', property: {} },
    ],
  },
}
