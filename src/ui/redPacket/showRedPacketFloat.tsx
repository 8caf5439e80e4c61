import type { Fen } from '#/lib/money.ts'
import type { Entry } from '#/navigator/Entry.ts'
import { navigatorContext, pushView } from '#/navigator/stack.ts'
import { RedPacketPopup } from './RedPacketPopup.tsx'

let shown: Entry | undefined

/** Lays a red packet with an amount over the page, but not over another. Returns whether the user has opened it. */
export async function showRedPacketFloat(amount: Fen): Promise<boolean> {
  if (shown && shown === navigatorContext.top) return false
  shown = pushView(<RedPacketPopup amount={amount} />, { seeThrough: true })
  return (await shown.closed) === true
}
