import { Hono } from 'hono'
import { ok, refuse } from '../reply.ts'

/** Messages to the signed-in user. */
export const system = new Hono()

system.use('/notify-message/*', async (context, next) => {
  if (context.req.header('authorization')) await next()
  else return refuse(context, '账号未登录', 401)
})

system.get('/notify-message/app-get-unread-count', (context) => ok(context, 3))
