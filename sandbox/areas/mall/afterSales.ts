/*
 * Handles requests for money back on single order items. An after-sale is stored with its steps,
 * and status, description, buttons and log are worked out from it when a reply is made. `/create`
 * checks the order and the item before it lays down the first steps; cancelling and sending goods
 * back add more, provided `allows` agrees. The list of delivery companies serves both the client
 * and the check in `/after-sale/delivery`.
 */
import { Hono } from 'hono'
import type { Account } from '../../accounts/Account.ts'
import {
  type AfterSale,
  afterSaleOf,
  afterSaleSteps,
  allows,
  buttonsOf,
  descriptionOf,
  logOf,
  statusOf,
  takeStep,
} from '../../accounts/mall/afterSales.ts'
import { mallOrderStatus } from '../../accounts/mall/mallOrderStatus.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { skuOf } from '../../data/mall/spus.ts'
import { nextId } from '../../nextId.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'

/** Money back for articles of the user's orders. */
export const afterSales = new Hono<SignedIn>()

const find = ({ mall }: Account, id: unknown) => mall.afterSales.find((one) => one.id === Number(id))

function afterSaleReply(afterSale: AfterSale, { mall }: Account) {
  // `steps` and `isPaid` stay on the server; what the client needs of them is added below in
  // derived form.
  const { steps, isPaid, ...rest } = afterSale
  // An after-sale knows just the id of its order item, so the items of all orders are searched. If
  // the item or its article is not found, the product fields stay `undefined` and the reply is
  // still made.
  const item = mall.orders.flatMap(({ items }) => items).find(({ id }) => id === afterSale.orderItemId)
  const { spu, sku } = skuOf(item?.skuId ?? 0) ?? {}
  return {
    ...rest,
    no: `r${20_260_000_000 + afterSale.id * 104_729}`,
    status: statusOf(afterSale),
    statusDescription: descriptionOf(afterSale),
    buttons: buttonsOf(afterSale),
    spuName: spu?.name,
    picUrl: sku?.picUrl || spu?.picUrl,
    properties: sku?.properties,
    createTime: steps[0]?.time,
    updateTime: logOf(afterSale)[0]?.createTime,
  }
}

afterSales.get('/after-sale/page', signedIn, (context) => {
  const { statuses } = context.req.query()
  const { account } = context.var
  // `statuses` is a list with commas, such as `10,20`, so the numeric status is compared as text.
  // Filtering comes before paging, otherwise pages would have gaps.
  const found = account.mall.afterSales
    .filter((one) => !statuses || statuses.split(',').includes(String(statusOf(one))))
    .map((one) => afterSaleReply(one, account))
  return ok(context, askedPage(context, found))
})

afterSales.get('/after-sale/get', signedIn, (context) => {
  const afterSale = find(context.var.account, context.req.query('id'))
  return afterSale
    ? ok(context, afterSaleReply(afterSale, context.var.account))
    : refuse(context, '售后单不存在')
})

afterSales.get('/after-sale-log/list', signedIn, (context) => {
  const afterSale = find(context.var.account, context.req.query('afterSaleId'))
  return afterSale ? ok(context, logOf(afterSale)) : refuse(context, '售后单不存在')
})

afterSales.post('/after-sale/create', signedIn, async (context) => {
  const application = await context.req.json<Omit<AfterSale, 'id' | 'steps'>>()
  const { mall } = context.var.account
  // Searching the user's own orders means that an item of somebody else is reported as not
  // existing.
  const order = mall.orders.find(({ items }) => items.some(({ id }) => id === application.orderItemId))
  const item = order?.items.find(({ id }) => id === application.orderItemId)
  if (!order || !item) return refuse(context, '订单项不存在')
  if (order.status === mallOrderStatus.unpaid || order.status === mallOrderStatus.cancelled)
    return refuse(context, '该订单不能申请售后')
  // Way 20 is the one in which goods are sent back, which makes no sense before they have been
  // sent out.
  if (order.status === mallOrderStatus.unsent && application.way === 20)
    return refuse(context, '商品还未发货，只能申请仅退款')
  if (afterSaleOf(item.id, mall.afterSales).afterSaleStatus) return refuse(context, '该商品已经申请过售后')
  // Asking for the full price is allowed: with 5000 paid, 5000 passes and 5001 is refused.
  if (application.refundPrice > item.payPrice) return refuse(context, '退款金额不能超过实付金额')
  const id = nextId(mall.afterSales)
  // `id` and `steps` come last so that values in the request cannot replace them.
  const afterSale: AfterSale = { ...application, id, steps: [] }
  const { applied, examined, refused, goodsAwaited, refunded } = afterSaleSteps
  // With way 20 the goods are awaited before any refund; otherwise the refund follows the
  // examination.
  const granted = application.way === 20 ? goodsAwaited : refunded
  // The outcome is settled at once: a description with "拒绝" leads to a refusal, any other to the
  // granted step.
  takeStep(afterSale, applied, examined, application.applyDescription.includes('拒绝') ? refused : granted)
  mall.afterSales.unshift(afterSale)
  return ok(context, id)
})

afterSales.delete('/after-sale/cancel', signedIn, (context) => {
  const afterSale = find(context.var.account, context.req.query('id'))
  // Asked again here, since the status may have moved on after the client drew its buttons.
  if (!afterSale || !allows(afterSale, 'cancel')) return refuse(context, '售后状态已变化，不能取消')
  takeStep(afterSale, afterSaleSteps.cancelled)
  return ok(context, true)
})

afterSales.put('/after-sale/delivery', signedIn, async (context) => {
  const { id, logisticsId, logisticsNo } = await context.req.json<Record<string, unknown>>()
  const afterSale = find(context.var.account, id)
  if (!afterSale || !allows(afterSale, 'delivery')) return refuse(context, '售后状态已变化，不能填写退货')
  // Compared strictly, so an id sent as text is refused. `companies` is declared below but read
  // only when a request comes in.
  if (!companies.some((company) => company.id === logisticsId)) return refuse(context, '快递公司不存在')
  const { goodsSent, goodsRefused, refunded } = afterSaleSteps
  // A tracking number ending in 404 has the returned goods refused; with others the money is paid
  // back.
  takeStep(afterSale, goodsSent, String(logisticsNo).endsWith('404') ? goodsRefused : refunded)
  return ok(context, true)
})

/**
 * Ids follow from the position, 1 to 12. A name inserted in the middle would shift those after it,
 * so new ones belong at the end.
 */
const companies = [
  '顺丰速运',
  '中通快递',
  '圆通速递',
  '韵达快递',
  '申通快递',
  '极兔速递',
  '京东物流',
  '中国邮政速递物流（EMS）特快专递与国际及港澳台业务',
  '德邦快递',
  '百世快递',
  '跨越速运',
  '菜鸟速递',
].map((name, index) => ({ id: index + 1, name }))

afterSales.get('/delivery/express/list', (context) => ok(context, companies))
