/*
 * Lays out a goods card as a list of parts, each placed by `left`, `top`, `width` and `height` in
 * squares of the grid, fractions allowed. Parts at the right edge end at 15, as 5.4 + 9.6 does,
 * and the lowest end at 5 or just under it. The label of type 9 lies within the square of type 1.
 */
import { round } from './round.ts'

/** A goods card that the operator has composed himself, on a grid of 15 by 5 squares. */
export const cardDesign = {
  row: 5,
  column: 15,
  style: { paddingTop: 6, paddingBottom: 6, paddingLeft: 6, paddingRight: 6 },
  list: [
    { itemType: 1, left: 0, top: 0, width: 5, height: 5, imgRadius: 12 },
    { itemType: 9, left: 0.3, top: 0.3, width: 2.6, height: 0.9, brandSize: 10, style: tag('#fff3e0') },
    { itemType: 2, left: 5.4, top: 0, width: 9.6, height: 1.8, titleLine: 2, titleSize: 14, titleBold: true },
    { itemType: 8, left: 5.4, top: 1.9, width: 6, height: 0.9, shopSize: 11, shopColor: '#999999' },
    { itemType: 7, left: 11.4, top: 1.9, width: 3.6, height: 0.9, distanceAlign: '2' },
    {
      itemType: 4,
      left: 5.4,
      top: 2.9,
      width: 4,
      height: 0.9,
      feePrefix: '返 ￥',
      style: { ...round(4), paddingLeft: 4, paddingRight: 4 },
    },
    { itemType: 3, left: 5.4, top: 3.8, width: 6.4, height: 1.2, priceEndColor: '#fd3a35', priceSize: 12 },
    { itemType: 5, left: 11.4, top: 3.9, width: 3.6, height: 1, saleAlign: '2', salePrefix: '已抢' },
  ],
}

/**
 * A function declaration, since `cardDesign` calls it on import, before this line is reached.
 */
function tag(bgColor: string) {
  return { ...round(4), bgColor, paddingLeft: 4, paddingRight: 4 }
}
