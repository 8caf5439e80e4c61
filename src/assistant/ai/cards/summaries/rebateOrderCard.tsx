import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { card } from '../card.tsx'
import { SummaryCard } from './SummaryCard.tsx'
import { rebateOrderSummary } from './summaries.ts'

/** What the user has ordered on outside platforms. */
export const rebateOrderCard = card(rebateOrderSummary, ({ total, rebate, platforms }) => (
  <SummaryCard
    icon="orderForm"
    title={total > 0 ? '返利订单' : '暂无返利订单'}
    isEmpty={total === 0}
    colours="from-[#1e88e5] to-[#1565c0]"
    figures={[
      ['订单数', total],
      ['总返利', yuanText(rebate)],
      platforms.length > 0 && ['平台数', platforms.length],
    ]}
    chips={platforms.map(({ name, orders }) => `${name} ${orders}笔`)}
    action="查看全部返利订单"
    onTap={() => pushNamedRoute('/orderList', { platform: 'fanli' })}
  />
))
