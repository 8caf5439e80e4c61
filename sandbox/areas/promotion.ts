import { Hono } from 'hono'
import { mainTemplate } from '../data/template.ts'
import { ok } from '../reply.ts'

export const promotion = new Hono()

promotion.get('/diy-template/used', (context) => ok(context, mainTemplate))
promotion.get('/diy-page/get', (context) => ok(context, {}))
