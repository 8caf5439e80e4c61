import * as v from 'valibot'
import { text } from '#/net/schema.ts'

/** The address of a picture; some were written on a machine that parts folders by backslashes. */
export const picture = v.pipe(
  text,
  v.transform((address) => address.replaceAll('\\', '/')),
)
