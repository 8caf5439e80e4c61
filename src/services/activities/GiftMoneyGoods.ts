import * as v from 'valibot'
import type { ListPage } from '#/net/PagedListController.ts'
import { flag, listOf, needed, type Read, record, text } from '#/net/schema.ts'

/** Goods of Taobao that the operator's gift money pays for. */
const giftMoneyGoods = record({
  goodsId: needed(text),
  img: text,
  title: text,
  /** In yuan, as the platform writes them. */
  startPrice: text,
  coupon: text,
  /** Gift money has been issued to the user for these goods, and they have taken it. */
  tljSend: flag,
  tljGet: flag,
  tljExpired: flag,
  /** It has paid an order, and that order is known. */
  tljUse: flag,
  tljBind: flag,
})

export type GiftMoneyGoods = Read<typeof giftMoneyGoods>

export const giftMoneyGoodsPage = v.pipe(
  v.optional(record({ list: listOf(giftMoneyGoods), minId: text }), {}),
  v.transform(({ list, minId }): ListPage<GiftMoneyGoods> => ({ items: list, cursor: minId })),
)
