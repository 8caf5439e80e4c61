import * as v from 'valibot'
import { yuanText } from '#/lib/money.ts'
import { number } from '#/net/schema.ts'

/** An amount that is sent in fen, as the user reads it; "" when it is missing. */
export const amountText = v.pipe(
  number,
  v.transform((fen) => (fen === undefined ? '' : yuanText(fen))),
)
