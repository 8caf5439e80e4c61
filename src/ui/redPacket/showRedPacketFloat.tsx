import type { Entry } from '#/navigator/Entry.ts'
import { pushView } from '#/navigator/stack.ts'
import { RedPacketPopup } from './RedPacketPopup.tsx'

let shown: Entry | undefined

/** Lays a red packet with an amount in fen over the page, one at a time. Told when the user opens it. */
export function showRedPacketFloat(amount: number, onOpened?: () => void) {
  if (shown && !shown.leaving) return
  shown = pushView(<RedPacketPopup amount={amount} onOpened={onOpened} />, { seeThrough: true })
}
