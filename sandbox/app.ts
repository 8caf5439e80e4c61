import { Hono } from 'hono'
import { app } from './areas/app.ts'
import { promotion } from './areas/promotion.ts'

/** The whole backend: a file per server area, all under one path prefix. */
export const sandbox = new Hono()

const api = new Hono()
api.route('/app', app)
api.route('/promotion', promotion)
sandbox.route('/app-api', api)

export function isSandboxPath(path: string): boolean {
  return /^\/(app-api|infra|pictures)\//.test(path)
}
