/*
 * Opens goods in a way that depends on their platform. Those of `mt` go through an activity link;
 * for others the opening is a callback handed to `openWithPlatformAuth`. In that callback, `tb`
 * goods with a ready link open directly, and the rest have their detail fetched, links made from
 * it and those opened.
 */
import { openActivityLink } from '#/actions/links/openActivityLink.ts'
import { type ConvertedLink, makeGoodsLinks } from '#/actions/platforms/convertGoodsLinkByPlatform.ts'
import { fetchGoodsByPlatform } from '#/actions/platforms/fetchGoodsByPlatform.ts'
import { type GoodsItem, withGoodsId } from '#/actions/platforms/goodsIds.ts'
import { openGoodsLinkByPlatform } from '#/actions/platforms/openGoodsLinkByPlatform.ts'
import { openWithPlatformAuth } from '#/actions/platforms/platformAuth.ts'
import { openLinkWithTitle } from '#/bridge/openLink.ts'
import { shownText } from '#/lib/texts.ts'
import { hasLink } from '#/rebate/goods/GoodsLinks.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

const meituanGoods = 4
const failure = '跳转失败，请重试'

/** Opens goods that the assistant recommends where they are sold, with the rebate kept. */
export async function openAnswerGoods(item: RebateGoodsItem) {
  const { platform = '', goodsId, mtPlatform, mtBizLine } = item
  if (platform === 'mt')
    await openActivityLink(meituanGoods, '', { routeArguments: { goodsId, mtPlatform, mtBizLine } })
  else await openWithPlatformAuth(platform, () => openAtPlatform(platform, item))
}

/** Returns whether the goods have opened. */
async function openAtPlatform(platform: string, item: GoodsItem): Promise<boolean> {
  // A ready link saves fetching the detail and making links, but counts only for `tb`.
  const readyLink = shownText(item.shortUrl)
  if (platform === 'tb' && readyLink) {
    await openLinkWithTitle(readyLink)
    return true
  }
  const links = await askServer(() => findLinks(item), { insteadOfReason: failure })
  // Two cases get a message here: `null`, when the goods are no longer sold, and links with
  // nothing in them to open. `undefined`, when `askServer` brought no result, gets none.
  if (!links || !hasLink(links)) {
    if (links !== undefined) showToast(links ? failure : '商品已下架')
    return false
  }
  await openGoodsLinkByPlatform({ ...links, platform })
  return true
}

/** Makes the links from the detail that the platform has of the goods; null when it no longer sells them. */
async function findLinks(item: GoodsItem): Promise<ConvertedLink | null> {
  const detail = await fetchGoodsByPlatform(item)
  // A detail without a title is taken as goods that are no longer sold.
  if (!detail.title) return null
  // The item's id only fills in when the detail has none. `platform` stands after the spread, so
  // the item's own replaces any in the detail.
  const { platform, goodsId } = withGoodsId(item)
  return makeGoodsLinks({ ...detail, platform, goodsId: detail.goodsId || goodsId })
}
