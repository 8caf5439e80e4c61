import { shownText } from '#/lib/texts.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

/** The picture of an offer, in a size that fits a card where its server makes one. */
export function localLifePictureUrl(offer: RebateGoodsItem): string {
  const picture = shownText(offer.item_img)
  if (picture) return picture.endsWith('png') ? picture : `${picture}_400x400`
  const other = shownText(offer.pic)
  if (other) return `${other}_400x400`
  const background = shownText(offer.background_img)
  if (background.endsWith('_.webp')) return background.replaceAll('_.webp', '')
  return background && `${background}_400x400`
}

/** The name of a shop without its branch: "川味小馆(滨江店)" → "川味小馆". */
export function shopNameWithoutBranch(name: string | undefined): string {
  const text = shownText(name)
  const bracket = text.indexOf('(')
  return bracket > 0 ? text.slice(0, bracket) : text
}
