/*
 * Pages backwards through the user's chat and passes on new messages of four accepted content
 * types.
 */
import { Hono } from 'hono'
import { sayToAgent } from '../../accounts/chat.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { loseChats } from '../../chatSocket.ts'
import { ok, refuse } from '../../reply.ts'

/** The chat with the customer service. */
export const kefu = new Hono<SignedIn>()

kefu.use(signedIn)

kefu.get('/list', (context) => {
  const { limit, createTime } = context.req.query()
  // Without a time the newest messages are found. Sending the `createTime` of the oldest one
  // received gives the page before it.
  const before = Number(createTime || Number.POSITIVE_INFINITY)
  const found = context.var.account.chat.filter((message) => message.createTime < before)
  // Taken from the end of the chat, then turned round so that the last comes first.
  return ok(context, found.slice(-(Number(limit) || 10)).reverse())
})

kefu.post('/send', async (context) => {
  const { contentType, content } = await context.req.json<{ contentType: number; content: string }>()
  if (![1, 2, 10, 11].includes(contentType)) return refuse(context, '消息类型不正确')
  sayToAgent(context.var.account, { contentType, content })
  if (content.includes('断线')) loseChats(context.var.account, 5000)
  return ok(context, true)
})
