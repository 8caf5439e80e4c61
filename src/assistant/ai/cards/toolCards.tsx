/*
 * Maps the cardType of a tool result to the function that draws it. Most entries are ready-made
 * cards, and listCards adds its own group.
 */
import { table } from '#/lib/table.ts'
import { brokerageCard, walletCard } from './account/accountCards.tsx'
import { priceAlertCard } from './alerts/priceAlertCard.tsx'
import type { ToolCard } from './card.tsx'
import { listCards } from './lists/listCards.tsx'
import { platformActionList } from './platformActionList.tsx'
import { couponCard } from './summaries/couponCard.tsx'
import { mallOrderCard } from './summaries/mallOrderCard.tsx'
import { rebateOrderCard } from './summaries/rebateOrderCard.tsx'
import { signInCard } from './summaries/signInCard.tsx'
import { taskCard } from './summaries/taskCard.tsx'

/** The card of each kind of tool result, by its `cardType`. */
export const toolCards: Record<string, ToolCard> = table({
  // Two kinds of result share this type and are told apart by their fields. balance is tested
  // first, so it wins if both are there; with neither, the outcome is false and no card.
  account: (result) =>
    'balance' in result ? walletCard(result) : 'brokeragePrice' in result && brokerageCard(result),
  ...listCards,
  coupon: couponCard,
  order: mallOrderCard,
  platform_action: platformActionList,
  price_alert: priceAlertCard,
  signin: signInCard,
  taoke_order: rebateOrderCard,
  task: taskCard,
})
