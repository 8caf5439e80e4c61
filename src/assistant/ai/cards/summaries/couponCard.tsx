import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { card } from '../card.tsx'
import { SummaryCard } from './SummaryCard.tsx'
import { couponSummary } from './summaries.ts'

/** The user's coupons in the mall. */
export const couponCard = card(couponSummary, ({ isEmpty, usable, used, expired, largestReduction }) => (
  <SummaryCard
    icon="ticket"
    title={isEmpty ? '暂无优惠券' : '我的优惠券'}
    isEmpty={isEmpty}
    colours="from-[#ff7043] to-[#ff5722]"
    figures={[
      ['可使用', usable],
      ['已使用', used],
      ['已过期', expired],
    ]}
    chips={largestReduction > 0 ? [`最大面额 ${yuanText(largestReduction)}`] : []}
    action="查看全部优惠券"
    onTap={() => pushNamedRoute('/mallCouponListPage')}
  />
))
