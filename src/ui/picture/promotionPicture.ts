import { settings } from '#/settings.ts'
import { assetUrl } from './assets.ts'

/** The operator's picture at the head of a page, or the one that comes with the application. */
export function promotionPicture(name: keyof typeof settings.pictures): string {
  return settings.pictures[name] || (assetUrl(`assets/images/promotion/${name}.svg`) ?? '')
}
