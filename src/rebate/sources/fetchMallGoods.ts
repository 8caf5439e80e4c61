/*
 * Fetches a page of the mall's goods and turns each into the shape that lists of outside platforms
 * use, keeping the total for paging.
 */
import { formatCentsAsYuan } from '#/lib/money.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { productService, type SpuQuery } from '#/services/mall/ProductService.ts'
import type { GoodsPage } from '#/services/platforms/goodsPages.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

/** Goods of the mall, for lists that also show those of outside platforms. */
export async function fetchMallGoods(page: number, query: SpuQuery): Promise<GoodsPage> {
  const { items, total } = await productService.fetchSpuPage(page, query)
  return { items: items.map(asListed), total }
}

/**
 * Prices come in cents and leave as yuan; the count of sales becomes text, as the items of other
 * platforms have it.
 */
function asListed({ id, name, picUrl, price, marketPrice, salesCount }: MallSpu): RebateGoodsItem {
  return {
    id,
    platform: 'mall',
    title: name,
    img: picUrl,
    endPrice: formatCentsAsYuan(price),
    startPrice: formatCentsAsYuan(marketPrice),
    sales: String(salesCount),
  }
}
