import type { OrderSettlement } from '#/services/mall/OrderSettlement.ts'

/** Points go only into orders of more than 1 yuan. In activities the server alone decides. */
export function pointsAvailable({ type, price }: OrderSettlement): boolean {
  return type !== 0 || price.payPrice + price.pointPrice > 100
}
