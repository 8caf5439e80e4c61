import * as v from 'valibot'
import { yuanText } from '#/lib/money.ts'
import { fen, maybe } from '#/net/schema.ts'

/** An amount as the user reads it; "" when it is missing. */
export const amountText = v.pipe(
  maybe(fen),
  v.transform((amount) => (amount === undefined ? '' : yuanText(amount))),
)
