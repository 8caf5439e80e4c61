/*
 * Lists the coupon, the operator's subsidy and the returned yuan as three rows of the same shape.
 * The subsidy comes from subsidyFor, whose result also decides whether anything is drawn.
 */
import { observer } from 'mobx-react-lite'
import { formatCentsAsYuan } from '#/lib/money.ts'
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { shortPriceText } from '#/ui/goods/goodsTexts.ts'
import { subsidyFor } from './giftMoney.ts'

/** What the price is made of, and who pays each share; nothing for goods without a price. */
export const PriceShares = observer(function PriceShares({ goods }: { goods: GoodsDetail }) {
  // A price of 19.9 with a coupon of 10 gives 1990 - 1000 - 100 = 890 fen. The 100 fen taken off
  // there are the fixed "1" of the last row.
  const subsidy = subsidyFor(goods)
  // Compared with undefined because a subsidy of 0 is still a number to show.
  if (subsidy === undefined) return null
  const { appName } = appGlobals.config.appInfo
  return (
    <ul className="space-y-2 p-3">
      <Share name="专属优惠券" amount={shortPriceText(goods.coupon ?? 0)} effect="立减" />
      <Share name={`${appName}补贴`} amount={formatCentsAsYuan(subsidy)} effect="立减" />
      <Share name={`${appName}返还`} amount="1" effect="买后返" />
    </ul>
  )
})

function Share({ name, amount, effect }: { name: string; amount: string; effect: string }) {
  return (
    <li className="flex items-center justify-between gap-3 rounded-lg bg-linear-to-r from-main/20 to-main/8 px-6 py-3">
      <span className="min-w-0 flex-1 truncate">{name}</span>
      <span className="font-semibold text-main">
        ¥<span className="text-lg">{amount}</span>
      </span>
      <span className="w-[calc(44px*var(--letter-scale,1))] shrink-0 text-right text-muted">{effect}</span>
    </li>
  )
}
