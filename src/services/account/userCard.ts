import * as v from 'valibot'
import { needed, record, text } from '#/net/schema.ts'

/** The identity papers that a user has handed in; all are "" while they are missing. */
export const userCard = v.optional(
  record({
    /** Addresses of the photos of both sides. */
    cardFPath: text,
    cardBPath: text,
    cardName: text,
    cardNo: text,
    /** There once the user's face has been checked. */
    facePath: text,
    /** The address of the signed contract. */
    contractPath: text,
  }),
  {},
)

/** The sides of an identity card, by the numbers under which they are uploaded. */
export const cardSides = { portrait: 1, emblem: 2 }

export type CardSide = keyof typeof cardSides

/** What the server has made of a photo; of the side with the portrait it reads name and number. */
export const cardPhoto = record({ url: needed(text), cardName: text, cardNo: text })

/** A started check of the user's face: `code` "10000", and the handle by which the checking service knows it. */
export const faceCheck = v.optional(record({ code: text, certify_id: text }), {})
