import { formatDecimal, formatTenThousands } from '#/lib/numbers.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { isPlatform } from '#/services/platforms/platform.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'

/** Goods with the links that lead friends to them. */
export type SharedGoods = ArgumentsOf<'/sellPage'>

/** The file of a platform's logo; the operator's page has them under the same names. */
export const posterLogo = (platform: string) => `${isPlatform(platform) ? platform : 'tb'}.png`

/** The operator's page that shows goods to friends, "" where there is none. */
export function goodsShareAddress(goods: SharedGoods, inviteCode: string): string {
  const { shareConfig, config } = appGlobals
  const { appName, appDesc1, appDesc2 } = config.appInfo
  if (!shareConfig.shareGoods) return ''
  const values = {
    logo: posterLogo(goods.platform),
    t: goodsDisplayTitle(goods),
    ep: goods.endPrice,
    sp: goods.startPrice,
    s: formatTenThousands(goods.sales),
    hm: formatDecimal(goods.feePlatform ?? -1),
    img: goods.img,
    an: appName,
    ad: appDesc1,
    ad1: appDesc2,
    ku: goods.shortUrl,
    pwd: goods.klUrl,
    v: base64(inviteCode),
  }
  const query = Object.entries(values).map(([key, value = '']) => `${key}=${escapeEnds(value)}&`)
  return `${shareConfig.shareGoods}?${query.join('')}`
}

/** That page takes the values as they stand, so only what would end one is escaped. */
const escapeEnds = (value: string) => value.replaceAll('&', '%26').replaceAll('#', '%23')

const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)))
