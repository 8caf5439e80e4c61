import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'

/** Some operators write both times into the first. */
export function openingHours({ openingTime, closingTime }: Partial<PickUpStore>): string | undefined {
  return openingTime && [openingTime, closingTime].filter(Boolean).join(' - ')
}
