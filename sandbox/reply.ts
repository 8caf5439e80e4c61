import type { Context } from 'hono'

/** The envelope of every reply. */
export function ok(context: Context, data: unknown = null) {
  return context.json({ code: 0, msg: '', data })
}

export function refuse(context: Context, msg: string, code = 1) {
  return context.json({ code, msg, data: null })
}

/** Thrown where no reply is at hand, for what a user can't have; `replyWithRefusal` makes the reply. */
export class Refusal extends Error {}

export function replyWithRefusal(error: Error, context: Context) {
  if (error instanceof Refusal) return refuse(context, error.message)
  throw error
}

/** The envelope that `ok` has elsewhere, for requests that bind cards or pay for memberships. */
export function agree(context: Context, data: unknown = null) {
  return context.json({ success: true, msg: '', data })
}

export function decline(context: Context, msg: string) {
  return context.json({ success: false, msg, data: null })
}
