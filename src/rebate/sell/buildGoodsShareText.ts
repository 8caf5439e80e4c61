import { fillShareText } from '#/actions/share/fillShareText.ts'
import { platformDisplayName } from '#/bridge/outsideApps.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import type { SharedGoods } from './goodsShareAddress.ts'

/** Lines for goods that have a share word. */
const wordLines = /#pwdStart#.*?#pwdEnd#\r?\n?/gs
const wordMarks = /#pwd(Start|End)#\r?\n?/g

/** The operator's text for sharing, about these goods. */
export function buildGoodsShareText(goods: SharedGoods, inviteCode: string): string {
  const { platform, endPrice = '', startPrice = '', shortUrl = '', klUrl = '' } = goods
  // Vipshop has an address where the others have a word.
  const pwd = platform === 'vip' ? '' : klUrl
  const template = appGlobals.shareConfig.shareContent
  const text = fillShareText((pwd ? template : template.replace(wordLines, '')).replace(wordMarks, ''), {
    endPrice,
    startPrice,
    title: goodsDisplayTitle(goods),
    pwd,
    shortUrl,
    platform: platformDisplayName(platform),
    code: inviteCode,
  })
  return text || shortUrl
}
