import { settings } from '#/settings.ts'
import { promotionPicture } from '#/ui/picture/promotionPicture.ts'

/** Taobao puts two addresses one after the other for some logos, and only the first of them for none. */
export function shopLogoUrl(logo = ''): string {
  const { gateway, cdn } = settings.taobaoImages
  if (!gateway || !cdn || !logo.includes(gateway) || !logo.includes(cdn)) return logo
  const address = logo.replaceAll(cdn, '')
  return address === gateway ? promotionPicture('shop-logo') : address
}
