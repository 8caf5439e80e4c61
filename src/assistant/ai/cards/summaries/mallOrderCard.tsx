import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { card } from '../card.tsx'
import { SummaryCard } from './SummaryCard.tsx'
import { mallOrderSummary } from './summaries.ts'

/** The user's orders in the operator's own mall. */
export const mallOrderCard = card(mallOrderSummary, ({ total, paid, awaited }) => (
  <SummaryCard
    icon="bag"
    title={total > 0 ? '自营订单' : '暂无自营订单'}
    isEmpty={total < 1}
    colours={awaited.length > 0 ? 'from-[#7e57c2] to-[#5e35b1]' : 'from-[#5c6bc0] to-[#3f51b5]'}
    figures={[
      ['订单数', total],
      ['总金额', yuanText(paid)],
    ]}
    chips={awaited.map(({ name, orders }) => `${orders}${name}`)}
    action="查看全部订单"
    onTap={() => pushNamedRoute('/mallOrderListPage')}
  />
))
