import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'

/** Some operators write both times into the first. */
export function openingHours({ openingTime = '', closingTime = '' }: Partial<PickUpStore>): string {
  const isWhole = openingTime === '' || openingTime.includes(closingTime)
  return isWhole ? openingTime : `${openingTime} - ${closingTime}`
}
