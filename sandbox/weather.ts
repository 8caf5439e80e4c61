import type { EventEmitter } from 'node:events'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { setTimeout } from 'node:timers/promises'
import type { HttpBindings } from '@hono/node-server'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import type { MiddlewareHandler } from 'hono'

const kinds = ['late', 'refused', 'cut', 'lost'] as const
type Kind = (typeof kinds)[number]

/** What the start needs arrives, unless its path is named. */
const spared = ['/app/common', '/app/version', '/app/log', '/promotion/diy-template']

const setting = process.env.BAD_WEATHER ?? ''
const words = setting.split(/[\s,]+/).filter(Boolean)
const share = Number(words.find((word) => /^\d+$/.test(word)) ?? 30) / 100
const wantedKinds = kinds.filter((kind) => words.includes(kind))
const paths = words.filter((word) => word.startsWith('/'))

const unknown = words.find((word) => !/^(\/.*|\d+)$/.test(word) && !kinds.includes(word as Kind))
if (unknown) throw new Error(`BAD_WEATHER: "${unknown}" is no share in percent, path or one of ${kinds}`)
if (words.length > 0) console.log(`Bad weather: ${setting}`)

function isExposed(path: string): boolean {
  const startsPath = (start: string) => path.startsWith(`/app-api${start}`)
  return paths.length > 0 ? paths.some(startsPath) : !spared.some(startsPath)
}

/**
 * A browser sends a request again by itself when a connection breaks that it has used before, be it for a
 * picture. So in bad weather each request has a connection of its own.
 */
export function useFreshConnections(server: EventEmitter | null) {
  if (words.length === 0) return
  server?.prependListener('request', (_: IncomingMessage, response: ServerResponse) => {
    response.shouldKeepAlive = false
  })
}

/** Makes a part of the replies late, refused, cut off in the middle or lost, as BAD_WEATHER says. */
export const weather: MiddlewareHandler<{ Bindings: HttpBindings }> = async (context, next) => {
  if (words.length === 0) return next()
  const isHit = isExposed(context.req.path) && Math.random() < share
  if (!isHit) return next()
  const possible = wantedKinds.length > 0 ? wantedKinds : kinds
  const kind = possible[Math.floor(Math.random() * possible.length)]
  console.log(`${kind}: ${context.req.method} ${context.req.path}`)

  if (kind === 'refused') {
    const status = Math.random() < 0.5 ? 200 : 500
    return context.json({ code: 500, msg: '系统繁忙，请稍后再试', data: null }, status)
  }
  // The request has done its work all the same: what was paid is paid, though the reply is lost.
  await next()
  if (kind === 'late') {
    await setTimeout(2000 + Math.random() * 6000)
    return
  }
  const { outgoing } = context.env
  if (kind === 'cut') {
    const body = Buffer.from(await context.res.arrayBuffer())
    outgoing.writeHead(200, { 'content-type': 'application/json', 'content-length': body.length })
    outgoing.write(body.subarray(0, body.length / 2), () => outgoing.destroy())
  } else {
    outgoing.destroy()
  }
  // Hono copies what replaces a reply, and the copy would be sent; where there is none it takes the original.
  context.res = undefined
  context.res = RESPONSE_ALREADY_SENT
}
