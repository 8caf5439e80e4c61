import { yuanText } from '#/net/format.ts'
import type { MallOrder } from '#/services/mall/MallOrder.ts'

/** How the price of an order came about. */
export function OrderAmounts({ order: { price, refundPrice, payTime } }: { order: MallOrder }) {
  const savings = [
    { label: '优惠券', fen: price.couponPrice, sign: '-' },
    { label: '活动优惠', fen: price.discountPrice, sign: '-' },
    { label: '积分抵扣', fen: price.pointPrice, sign: '-' },
    { label: '会员优惠', fen: price.vipPrice, sign: '-' },
    { label: '已退款', fen: refundPrice, sign: '' },
  ]
  return (
    <section aria-label="金额" className="rounded-xl bg-surface p-3.5 text-[13px]">
      <dl className="space-y-2.5">
        <Amount label="商品金额" text={yuanText(price.totalPrice)} />
        <Amount label="运费" text={yuanText(price.deliveryPrice)} />
        {savings
          .filter(({ fen }) => fen > 0)
          .map(({ label, fen, sign }) => (
            <Amount key={label} label={label} text={sign + yuanText(fen)} className="text-success" />
          ))}
      </dl>
      <p className="mt-3 border-line border-t pt-3 text-right">
        {payTime ? '已付款：' : '需付款：'}
        <strong className="text-lg text-main">{yuanText(price.payPrice)}</strong>
      </p>
    </section>
  )
}

function Amount({ label, text, className }: { label: string; text: string; className?: string }) {
  return (
    <div className="flex justify-between gap-3">
      <dt className="text-muted">{label}</dt>
      <dd className={className}>{text}</dd>
    </div>
  )
}
