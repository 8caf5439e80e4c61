/*
 * Builds a list of name and value pairs from the goods and draws those that have a value, so a
 * missing category or selling point leaves no empty row.
 */
import { platformDisplayName } from '#/bridge/outsideApps.ts'
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import { couponThreshold } from './couponThreshold.ts'

interface BuildDetailInfoRowsProps {
  goods: GoodsDetail
  sellingPoint: string | undefined
}

/** Where the goods are bought, with which coupon, and what they are. */
export function BuildDetailInfoRows({ goods, sellingPoint }: BuildDetailInfoRowsProps) {
  const { platform = '', coupon = 0, couponLimit, cateName } = goods
  const threshold = couponThreshold(couponLimit)
  // With a coupon of 20, the limit "满99减20" gives "满99减20" and a limit without an amount gives
  // "减20". A coupon of 0 gives false, which drops the row when drawn.
  const rows = [
    ['购买渠道', platformDisplayName(platform)],
    ['叠加优惠', coupon > 0 && `${threshold > 0 ? `满${threshold}` : ''}减${coupon}`],
    ['商品类型', cateName],
    ['商品卖点', sellingPoint],
  ]
  return (
    <dl className="grid grid-cols-[auto_1fr] gap-x-4 gap-y-2.5">
      {rows.map(
        ([name, value]) =>
          value && (
            <div key={String(name)} className="contents">
              <dt className="text-muted">{name}</dt>
              <dd className="wrap-anywhere">{value}</dd>
            </div>
          ),
      )}
    </dl>
  )
}
