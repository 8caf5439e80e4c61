import type { MallOrder } from '#/services/mall/MallOrder.ts'
import type { Colour } from '#/ui/style/colours.ts'

/** On its way to the user, or waiting for their word. */
const underWay = 'color-mix(in srgb, var(--warm) 65%, var(--text))'

export function mallOrderStatusColour({ status, commentStatus }: MallOrder): Colour {
  const received = commentStatus ? 'var(--success)' : underWay
  return (
    { 0: 'var(--main)', 10: underWay, 20: underWay, 30: received, 40: 'var(--danger)' }[status] ??
    'var(--muted)'
  )
}
