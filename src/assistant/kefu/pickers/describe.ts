import { formatCentsAsYuan } from '#/lib/money.ts'
import type { BrowseRecord } from '#/services/mall/BrowseHistoryService.ts'
import { type MallOrder, mallOrderStatus, mallOrderStatusText } from '#/services/mall/MallOrder.ts'

/** Goods as a message carries them. Some values have two names, since not all who read messages look for the same. */
export function describeGoods({ spuId, spuName, picUrl, price }: BrowseRecord) {
  return {
    spuId,
    title: spuName,
    picUrl,
    price: formatCentsAsYuan(price),
    name: spuName,
    imageUrl: picUrl,
  }
}

export function describeOrder(order: MallOrder) {
  const { id, no, status, productCount, items, price } = order
  const title = items[0]?.spuName ?? ''
  return {
    orderId: id,
    orderNo: no,
    no,
    id,
    statusText: statusText(order),
    status,
    productCount,
    productTitle: title,
    title,
    itemCount: items.length,
    payPrice: formatCentsAsYuan(price.payPrice),
  }
}

/** In the chat, an order that has been sent is called 待收货. */
export function statusText(order: MallOrder): string {
  return order.status === mallOrderStatus.sent ? '待收货' : mallOrderStatusText(order)
}
