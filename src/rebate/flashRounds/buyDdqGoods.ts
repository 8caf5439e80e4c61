/*
 * Takes a tap on flash goods to a purchase at the platform, and answers with a toast where the
 * round has not begun or the goods have no id.
 */
import { goodsIdOfItem } from '#/actions/platforms/goodsIds.ts'
import { openConvertedLink } from '#/actions/platforms/openConvertedLink.ts'
import { buyAtPlatform } from '#/actions/platforms/platformAuth.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { showToast } from '#/ui/showToast.tsx'
import type { FlashGoods } from './DdqListPageState.ts'

export async function buyDdqGoods({ goods, isToCome }: FlashGoods) {
  const goodsId = goodsIdOfItem(goods)
  if (isToCome) showToast('活动未开始')
  else if (!goodsId) showToast('商品信息有误')
  else await buyAtPlatform('tb', () => openConvertedLink(() => makeLink(goodsId)))
}

async function makeLink(goodsId: string) {
  // An empty link gives way to the short one. The request is made inside the callback given to
  // buyAtPlatform, so goods turned away above cost none.
  const { link, shortUrl } = await taobaoApi.fetchTaobaoGoodsWord(goodsId)
  return link || shortUrl
}
