import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

/** In what the goods of the rankings differ. */
export interface RankingLook {
  titleOf: (item: RebateGoodsItem) => string
  /** Stands under the price on the podium. */
  podiumLineOf: (item: RebateGoodsItem) => string
  /** Added to the address of a picture to have it smaller. */
  pictureSize: string
}

export function rankedPicture({ img }: RebateGoodsItem, { pictureSize }: RankingLook) {
  return img && `${img}${pictureSize}`
}
