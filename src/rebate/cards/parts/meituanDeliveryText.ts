/*
 * Joins shop, delivery fee, minimum order and duration into one line, where each part is empty
 * when unknown and then drops out along with its dot.
 */
import { shownText } from '#/lib/texts.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

/** "川味小馆 · 配送费¥3 · 起送¥20 · 约30分钟", without what is not known. */
export function meituanDeliveryText(item: RebateGoodsItem): string {
  // "30" becomes "约30分钟", but "30分钟" already has its unit and stays.
  const duration = known(item.deliveryDuration)
  const parts = [
    shownText(item.shopName),
    amount('配送费', item.distributionCost),
    amount('起送', item.lastDeliveryFee),
    duration && (duration.includes('分') ? duration : `约${duration}分钟`),
  ]
  return parts.filter(Boolean).join(' · ')
}

/**
 * "3" gets a sign and "¥20" keeps its own.
 */
function amount(name: string, value: unknown): string {
  const text = known(value)
  return text && `${name}${text.includes('¥') ? '' : '¥'}${text}`
}

function known(value: unknown): string {
  const text = shownText(value)
  return text === '0' ? '' : text
}
