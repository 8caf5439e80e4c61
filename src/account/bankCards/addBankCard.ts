import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { BankCard } from '#/services/account/WithdrawService.ts'

/** Has the user add a card, and loads their cards anew. Returns the number of the new one. */
export async function addBankCard(cards: LoadedValue<BankCard[]>, newCard?: ArgumentsOf<'/addCard'>) {
  const bankNo = (await pushNamedRoute('/addCard', newCard)) as string | undefined
  // Until the new card is there, no other takes its place.
  if (bankNo) cards.value = undefined
  void cards.retry()
  return bankNo
}
