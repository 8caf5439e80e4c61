import type { Context } from 'hono'

/** The envelope of every reply. */
export function ok(context: Context, data: unknown = null) {
  return context.json({ code: 0, msg: '', data })
}

export function refuse(context: Context, msg: string, code = 1) {
  return context.json({ code, msg, data: null })
}

/** Thrown by rules that lie deeper, for what a user can't have. */
export class Refusal extends Error {}

export function tellRefusal(error: Error, context: Context) {
  if (error instanceof Refusal) return refuse(context, error.message)
  throw error
}

/** Where cards are bound and memberships are paid, replies tell success in a way of their own. */
export function agree(context: Context, data: unknown = null) {
  return context.json({ success: true, msg: '', data })
}

export function decline(context: Context, msg: string) {
  return context.json({ success: false, msg, data: null })
}
