import * as v from 'valibot'
import { firstText, type GoodsItem } from '#/actions/platforms/goodsIds.ts'
import { type GoodsDetail, goodsDetail } from '#/services/platforms/GoodsDetail.ts'

/** What is known of goods before their detail comes. Each source names it its own way. */
export function readTappedGoods(item: GoodsItem): GoodsDetail {
  return v.parse(goodsDetail, {
    ...item,
    title: firstText(['title', 'itemtitle', 'productName'])(item),
    img: firstText(['img', 'item_pic', 'productImg'])(item),
    endPrice: firstText(['endPrice', 'end_price'])(item),
    startPrice: firstText(['startPrice', 'price'])(item),
  })
}
