/*
 * Lists the number of an order, the times of its steps, the way of payment and the remark. The
 * number and the time of ordering always have a row, while the other facts appear only once they
 * have a text. An order that is not yet paid thus stays short and grows as it moves on.
 */
import { formatOrderTime } from '#/lib/times.ts'
import type { MallOrder } from '#/services/mall/MallOrder.ts'
import { RecordFact } from '../../records/RecordFact.tsx'

/** The number of an order, and when each step was taken. */
export function OrderFacts({ order }: { order: MallOrder }) {
  // The rows appear in this order. The labels also serve as React keys, so no two may be alike.
  const facts = [
    { label: '支付时间', text: formatOrderTime(order.payTime) },
    { label: '支付方式', text: order.payChannelName },
    { label: '发货时间', text: formatOrderTime(order.deliveryTime) },
    { label: '收货时间', text: formatOrderTime(order.receiveTime) },
    { label: '完成时间', text: formatOrderTime(order.finishTime) },
    { label: '取消时间', text: formatOrderTime(order.cancelTime) },
    { label: '备注', text: order.remark },
  ]
  return (
    <dl className="space-y-2.5 rounded-xl bg-surface p-3.5 text-[13px]">
      <RecordFact label="订单编号" text={order.no} copyable />
      <RecordFact label="下单时间" text={formatOrderTime(order.createTime)} />
      {facts
        .filter(({ text }) => text)
        .map((fact) => (
          <RecordFact key={fact.label} {...fact} />
        ))}
    </dl>
  )
}
