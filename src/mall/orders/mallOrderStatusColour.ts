/*
 * Picks the colour in which an order's status is written. A received order changes from the mixed
 * tone to the success colour once `commentStatus` is set, and a status missing from the table is
 * muted.
 */
import { type MallOrder, mallOrderStatus } from '#/services/mall/MallOrder.ts'
import type { Colour } from '#/ui/style/colours.ts'

/** For paid orders until the user has commented on them. */
const underWay = 'color-mix(in srgb, var(--warm) 65%, var(--text))'

export function mallOrderStatusColour({ status, commentStatus }: MallOrder): Colour {
  const colours: Record<number, Colour> = {
    [mallOrderStatus.unpaid]: 'var(--main)',
    [mallOrderStatus.unsent]: underWay,
    [mallOrderStatus.sent]: underWay,
    [mallOrderStatus.received]: commentStatus ? 'var(--success)' : underWay,
    [mallOrderStatus.cancelled]: 'var(--danger)',
  }
  return colours[status] ?? 'var(--muted)'
}
