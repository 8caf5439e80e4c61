import { channelListApi } from '#/services/platforms/ChannelListApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { openConvertedLink } from './openConvertedLink.ts'
import { buyAtPlatform } from './platformAuth.ts'

/** Opens the Taobao shop of a brand. Only the brand's goods name that shop. */
export function openTaobaoShopByName(brandId: number | string) {
  return buyAtPlatform('tb', () => openConvertedLink(() => findShop(brandId)))
}

async function findShop(brandId: number | string): Promise<string> {
  const [goods] = (await channelListApi.fetchBrandGoodsList(brandId)).items
  return goods?.sellerId ? taobaoApi.convertTaobaoShop(String(goods.sellerId), goods.shopName ?? '') : ''
}
