import type { Fen } from '#/lib/money.ts'
import { pushView } from '#/navigator/stack.ts'
import { oneOnTop } from '../dialogs/oneOnTop.ts'
import { RedPacketPopup } from './RedPacketPopup.tsx'

/** Lays a red packet with an amount over the page. Returns true when the user has opened it. */
export const showRedPacketFloat = oneOnTop(
  (amount: Fen) => pushView<boolean>(<RedPacketPopup amount={amount} />, { seeThrough: true }).closed,
)
