import type { Context } from 'hono'

/** The envelope of every reply. */
export function ok(context: Context, data: unknown = null) {
  return context.json({ code: 0, msg: '', data })
}

export function refuse(context: Context, msg: string, code = 1) {
  return context.json({ code, msg, data: null })
}
