import { goodsIdOfItem } from '#/actions/platforms/goodsIds.ts'
import { openConvertedLink } from '#/actions/platforms/openConvertedLink.ts'
import { buyAtPlatform } from '#/actions/platforms/platformAuth.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { showToast } from '#/ui/showToast.tsx'
import type { FlashGoods } from './DdqListPageState.ts'

export async function buyDdqGoods({ goods, isToCome }: FlashGoods) {
  if (isToCome) showToast('活动未开始')
  else await buyAtPlatform('tb', () => convertTaobaoLinkAndOpen(goodsIdOfItem(goods)))
}

async function convertTaobaoLinkAndOpen(goodsId: string) {
  if (!goodsId) return showToast('商品信息有误')
  await openConvertedLink(async () => {
    const { link, shortUrl } = await taobaoApi.fetchTaobaoGoodsWord(goodsId)
    return link || shortUrl
  })
}
