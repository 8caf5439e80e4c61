import * as v from 'valibot'
import { isEmpty, isRecord, isTooLarge } from '#/lib/json.ts'
import { maskPhoneNumber } from '#/lib/masks.ts'
import { type Fen, type Yuan, yuanToFen } from '#/lib/money.ts'
import { tryParseDateTime } from '#/lib/parseDateTime.ts'

/**
 * The words in which the services describe replies. A field of the wrong shape, null and the text "null"
 * count as missing, and a broken entry leaves its list; what is handed on keeps the keys that are not
 * described. So whoever uses a reply checks nothing again.
 */

export type Schema<Value> = v.GenericSchema<unknown, Value>
/** What a schema describes: `type City = Read<typeof city>`. */
export type Read<Described> = Described extends v.GenericSchema<unknown, infer Value> ? Value : never

const readableNumber = v.pipe(
  v.union([v.number(), v.pipe(v.string(), v.trim(), v.nonEmpty(), v.toNumber())]),
  v.finite(),
)

/**
 * A whole number that is too large for JavaScript is an id of a server that numbers with 64 bits. It stays a text,
 * digit for digit, whatever its type says: nobody reckons with ids.
 */
const largeId = v.pipe(v.string(), v.trim(), v.check(isTooLarge)) as unknown as Schema<number>

const readableId = v.union([v.pipe(v.number(), v.finite()), largeId, readableNumber])

/** A text to read; "" when it is missing. */
export const text: Schema<string> = v.optional(
  v.pipe(
    v.union([v.string(), v.pipe(v.number(), v.finite())]),
    v.transform((value) => String(value).trim()),
  ),
  '',
)

/** What others may read of a user's name. A new user is called by their phone number: a part of it stays hidden. */
export const publicName: Schema<string> = v.pipe(text, v.transform(maskPhoneNumber))

/** A number or an id, also one that comes as a text; undefined when it is missing. */
export const number: Schema<number | undefined> = v.optional(readableId)

/** How many there are, or how many days, points or percent; 0 when it is missing. */
export const count: Schema<number> = v.optional(readableNumber, 0)
/** The number by which the server knows something, 0 when it is missing. */
export const id: Schema<number> = v.optional(readableId, 0)
/** A number that stands for a kind or a state, 0 when it is missing. */
export const code = count
/** An amount that the server sends in fen, 0 when it is missing. */
export const fen: Schema<Fen> = count

/** A truth value, also one that comes as 1 or "true"; false when it is missing. */
export const flag: Schema<boolean> = v.optional(
  v.pipe(
    v.union([v.boolean(), v.number(), v.string()]),
    v.transform((value) => [true, 1, '1', 'true'].includes(value)),
  ),
  false,
)

/** An id or another value that the server wants back just as it came. */
export const asSent: Schema<string | number | undefined> = v.optional(v.union([v.string(), v.number()]))

/** An amount that the server sends in yuan. It is reckoned with, and therefore read in fen. */
export const fenFromYuan: Schema<Fen | undefined> = v.optional(
  v.pipe(
    v.union([v.string(), v.number()]),
    v.transform((value) => yuanToFen(value)),
    v.number(),
  ),
)

/** An amount in yuan that is only shown. */
export const yuan: Schema<Yuan | undefined> = v.optional(readableNumber)

/** A moment: milliseconds, or a text with the time in China. One that has been read stays as it is. */
export const time: Schema<Date | undefined> = v.optional(
  v.pipe(
    v.union([
      v.date(),
      v.pipe(
        readableNumber,
        v.transform((value) => new Date(value)),
      ),
      v.pipe(v.string(), v.transform(tryParseDateTime)),
    ]),
    v.date(),
  ),
)

/** A moment in seconds. */
export const timeInSeconds: Schema<Date | undefined> = v.optional(
  v.pipe(
    readableNumber,
    v.transform((value) => new Date(value * 1000)),
    v.date(),
  ),
)

/** What must be there: without it the whole record is broken. */
export function needed<Value>(schema: Schema<Value>) {
  return v.pipe(
    schema,
    v.check((value) => value !== undefined && value !== ''),
  ) as unknown as Schema<NonNullable<Value>>
}

/** What may be missing as a whole. An empty record or list tells nothing either. */
export function maybe<Value>(schema: Schema<Value>): Schema<Value | undefined> {
  return v.pipe(
    v.optional(v.unknown()),
    v.transform((value) => (isEmpty(value) ? undefined : value)),
    v.optional(schema),
  )
}

/** The entries that can be read; none when there is no list. */
export function listOf<Entry>(entry: Schema<Entry>): Schema<Entry[]> {
  return v.optional(
    v.pipe(
      v.array(v.unknown()),
      v.transform((entries) =>
        entries.flatMap((value) => {
          const read = v.safeParse(entry, present(value))
          return read.success ? [read.output] : []
        }),
      ),
    ),
    [],
  )
}

/**
 * A page of a list, as a `PagedListController` takes it. A server that sends no total has further pages as long as
 * they are full.
 */
export function listPage<Entry>(
  entry: Schema<Entry>,
  pageSize = 10,
): Schema<{ items: Entry[]; pageSize: number; total?: number; cursor?: string }> {
  return v.pipe(
    v.optional(record({ list: v.optional(v.array(v.unknown()), []), total: number }), {}),
    v.transform(({ list, total }) => {
      const items = v.parse(listOf(entry), list)
      if (total !== undefined) return { items, pageSize, total }
      // What could not be read has been sent all the same.
      return { items, pageSize, cursor: list.length < pageSize ? '0' : 'next' }
    }),
  )
}

type Fields = Record<string, Schema<unknown>>
type MayLack<Entries extends Fields> = {
  [Key in keyof Entries]: undefined extends Read<Entries[Key]> ? Key : never
}[keyof Entries]
type Flat<Type> = { [Key in keyof Type]: Type[Key] }

/** A record with these fields; those that may be missing are optional. */
type RecordOf<Entries extends Fields> = Flat<
  { [Key in Exclude<keyof Entries, MayLack<Entries>>]: Read<Entries[Key]> } & {
    [Key in MayLack<Entries>]?: Read<Entries[Key]>
  }
>

/** A record. The keys that are not named stay as they came. */
export function record<Entries extends Fields>(entries: Entries): Schema<RecordOf<Entries>> {
  return v.pipe(
    v.custom<Record<string, unknown>>(isRecord),
    v.rawTransform(({ dataset, addIssue, NEVER }) => {
      const read = { ...dataset.value }
      for (const [key, schema] of Object.entries(entries)) {
        const field = readField(schema, present(read[key]))
        if (!field.success) {
          addIssue({ message: `${key} is missing` })
          return NEVER
        }
        if (field.output === undefined) delete read[key]
        else read[key] = field.output
      }
      return read as RecordOf<Entries>
    }),
  )
}

/** What stands in one field of a record whose other fields don't matter. */
export function field<Value>(key: string, schema: Schema<Value>): Schema<Value> {
  return v.pipe(
    record({ [key]: schema }) as Schema<Record<string, Value>>,
    v.transform((read) => read[key] as Value),
  )
}

/** An id that has not come with a reply; 0 when there is none. */
export function readId(value: unknown) {
  return readField(id, value).output as number
}

function readField(schema: Schema<unknown>, value: unknown) {
  const read = v.safeParse(schema, value)
  return read.success ? read : v.safeParse(schema, undefined)
}

/** What counts as missing, as nothing. */
export function present(value: unknown) {
  return value === null || value === 'null' ? undefined : value
}
