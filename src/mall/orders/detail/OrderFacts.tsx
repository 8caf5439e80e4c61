import { format } from 'date-fns'
import type { MallOrder } from '#/services/mall/MallOrder.ts'
import { RecordFact } from '../../records/RecordFact.tsx'

const timeText = (time: Date | undefined) => (time ? format(time, 'yyyy-MM-dd HH:mm') : '')

/** The number of an order, and when each step was taken. */
export function OrderFacts({ order }: { order: MallOrder }) {
  const facts = [
    { label: '支付时间', text: timeText(order.payTime) },
    { label: '支付方式', text: order.payChannelName },
    { label: '发货时间', text: timeText(order.deliveryTime) },
    { label: '收货时间', text: timeText(order.receiveTime) },
    { label: '完成时间', text: timeText(order.finishTime) },
    { label: '取消时间', text: timeText(order.cancelTime) },
    { label: '备注', text: order.remark },
  ]
  return (
    <dl className="space-y-2.5 rounded-xl bg-surface p-3.5 text-[13px]">
      <RecordFact label="订单编号" text={order.no} copyable />
      <RecordFact label="下单时间" text={timeText(order.createTime)} />
      {facts
        .filter(({ text }) => text)
        .map((fact) => (
          <RecordFact key={fact.label} {...fact} />
        ))}
    </dl>
  )
}
