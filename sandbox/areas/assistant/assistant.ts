/*
 * Keeps a user's conversations with the assistant and streams its answers as server-sent events. A
 * question first gets its whole answer from `answerTo`; then the question and a still empty reply
 * are added to the conversation. From there two timers run apart: one fills the kept reply, the
 * other sends the pieces. Conversations and messages draw their ids from the same `lastId`.
 */
import { setTimeout } from 'node:timers/promises'
import type { HttpBindings } from '@hono/node-server'
import { Hono } from 'hono'
import { cors } from 'hono/cors'
import { streamSSE } from 'hono/streaming'
import type { Conversation, ConversationMessage } from '../../accounts/Account.ts'
import { keepAccounts } from '../../accounts/accounts.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import type { Answered } from '../../assistant/Asked.ts'
import { answerTo } from '../../assistant/topics.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'

/** The shopping assistant. */
export const assistant = new Hono<SignedIn & { Bindings: HttpBindings }>()

// The phone's pages come from another origin. Without this, answers reach them whole.
assistant.use(cors())
// Comes after `cors`, which answers preflight requests itself; those carry no credentials and
// would not get past a check for them.
assistant.use(signedIn)

/**
 * Starting from the clock puts new ids above those given before a restart, as long as fewer than
 * one id per millisecond was used.
 */
let lastId = Date.now()

assistant.post('/chat/conversation/create', (context) => {
  const { conversations } = context.var.account
  conversations.unshift({ id: ++lastId, title: '新对话', createTime: Date.now(), messages: [] })
  return ok(context, lastId)
})

assistant.get('/chat/conversation/list', (context) => {
  // Messages are left out of the list; `/chat/message/list` gives them for one conversation.
  const list = context.var.account.conversations.map(({ messages, ...conversation }) => conversation)
  return ok(context, askedPage(context, list))
})

const find = (conversations: Conversation[], id: unknown) =>
  conversations.find((conversation) => conversation.id === Number(id))

assistant.delete('/chat/conversation/delete', (context) => {
  const { account } = context.var
  const found = find(account.conversations, context.req.query('id'))
  if (!found) return refuse(context, '对话不存在')
  account.conversations = account.conversations.filter((conversation) => conversation !== found)
  return ok(context, true)
})

assistant.get('/chat/message/list', (context) => {
  const found = find(context.var.account.conversations, context.req.query('conversationId'))
  return found ? ok(context, found.messages) : refuse(context, '对话不存在')
})

const pauseBetweenParts = 60

interface Question {
  conversationId: number
  content: string
  latitude?: number
  longitude?: number
}

/**
 * Answers as fast as somebody types. A question with "慢慢" is thought over for a quarter of a minute, one with
 * "断线" loses its connection halfway; the whole answer is kept all the same.
 */
assistant.post('/chat/message/send-stream', async (context) => {
  const { conversationId, content, ...position } = await context.req.json<Question>()
  const { account } = context.var
  const conversation = find(account.conversations, conversationId)
  if (!conversation) return refuse(context, '对话不存在')
  // The first question names the conversation, cut to 20 characters.
  if (conversation.messages.length === 0) conversation.title = content.slice(0, 20)
  // Messages are added in pairs of question and reply, so four of them mean two earlier questions.
  const earlier = conversation.messages.length / 2
  const answer = await answerTo({ question: content, earlier, account, context, ...position })
  const createTime = Date.now()
  // Reserves two ids: after 100, the question gets 101 and the reply 102. Nothing is awaited from
  // here until `lastId` is set, so two requests cannot take the same pair.
  const id = lastId + 2
  // The same object goes into the conversation and is filled later; until then the message list
  // shows an empty reply.
  const kept: ConversationMessage = { id, role: 'ASSISTANT', createTime, content: '' }
  conversation.messages.push({ id: id - 1, role: 'USER', createTime, content }, kept)
  lastId = id
  const events = eventsOf(answer)
  const thinking = content.includes('慢慢') ? 15_000 : 600
  // It is written to its end, whether or not anybody still listens.
  void setTimeout(thinking + events.length * pauseBetweenParts).then(() => {
    // Runs about when the stream would end: ten events after the usual pause make 600 + 10 × 60 =
    // 1200 ms. By then the handler has returned, so the change is handed to `keepAccounts` here.
    Object.assign(kept, answer)
    keepAccounts()
  })
  return streamSSE(context, async (stream) => {
    await setTimeout(thinking)
    for (const [place, event] of events.entries()) {
      // With ten events, places 0 to 5 are sent and the connection breaks at place 6.
      if (content.includes('断线') && place > events.length / 2) {
        // Destroys the Node response instead of closing the stream, so the client sees a broken
        // connection and no `[DONE]`.
        context.env.outgoing.destroy()
        return
      }
      // Each piece carries the id of the kept reply, by which they can be put together.
      const receive = { id, role: 'ASSISTANT', createTime: Date.now(), ...event }
      await stream.writeSSE({ data: JSON.stringify({ code: 0, data: { receive }, msg: '' }) })
      await setTimeout(pauseBetweenParts)
    }
    await stream.writeSSE({ data: '[DONE]' })
  })
})

/** A few letters at a time, then what comes beside the text. */
function eventsOf({ content, ...rest }: Answered): Partial<Answered>[] {
  // The `s` flag lets pieces contain line breaks, and `u` keeps characters such as emoji from
  // being split. Ten letters become pieces of 4, 4 and 2; an empty text matches nothing and gives
  // no pieces.
  const pieces = content.match(/.{1,4}/gsu) ?? []
  const texts = pieces.map((piece) => ({ content: piece }))
  // The extras travel with an empty `content`, so appending that event to the text adds nothing.
  return Object.keys(rest).length > 0 ? [...texts, { content: '', ...rest }] : texts
}

assistant.post('/message/feedback', (context) => {
  const { messageId, feedback } = context.req.query()
  const messages = context.var.account.conversations.flatMap((conversation) => conversation.messages)
  const message = messages.find(({ id }) => id === Number(messageId))
  if (!message) return refuse(context, '消息不存在')
  message.feedback = feedback
  return ok(context, true)
})

assistant.get('/preference', (context) => ok(context, context.var.account.aiPreference))

assistant.put('/preference', async (context) => {
  // Merges, so fields that the request leaves out keep their values.
  Object.assign(context.var.account.aiPreference, await context.req.json())
  return ok(context, true)
})

assistant.get('/personas', (context) =>
  ok(context, [
    { code: 'rational', name: '理性中立' },
    { code: 'humorous', name: '幽默毒舌' },
    { code: 'friendly', name: '亲切友好' },
    { code: 'auntie', name: '热心肠的邻居大妈，说话直来直去，最见不得你多花一分钱' },
  ]),
)

assistant.get('/butler-names', (context) =>
  ok(context, ['小省', '阿福', '省心管家', '钱多多', '抠抠', '账房先生']),
)
