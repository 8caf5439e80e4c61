/*
 * Checks how KefuMessages merges three sources: lists from the server, messages received singly
 * and the user's own, which have no id at first. The hard part is telling whether a listed message
 * is one already shown, since words can repeat. The helper `listed` takes texts that begin with 客服
 * as the agent's and all others as the user's.
 */
import { beforeEach, expect, test } from 'vitest'
import type { KefuMessage } from '#/services/assistant/KefuService.ts'
import { KefuMessages } from './KefuMessages.ts'

/** Messages as the server lists them, the newest first: their id is the minute in which they were said. */
const listed = (...said: [id: number, text: string][]): KefuMessage[] =>
  said
    .map(([id, content]) => ({
      id,
      createTime: new Date(id * 60_000),
      senderType: content.startsWith('客服') ? 2 : 1,
      readStatus: false,
      contentType: 1,
      content,
      senderAvatar: '',
    }))
    .reverse()

let chat: KefuMessages
/**
 * A sent message appears as its bare text, any other with its status behind it, as in "好 failed".
 */
const shown = () =>
  chat.list.map(({ content, status }) => (status === 'sent' ? content : `${content} ${status}`))

/**
 * Takes the same steps as a real delivery but sets the outcome by hand, so no request is made.
 */
function say(content: string, status: 'sending' | 'sent' | 'failed' = 'sent') {
  const message = chat.addOwn(1, content)
  chat.noteSending(message)
  message.status = status
  return message
}

// Every test starts with ids 10 and 11 loaded, so a higher id is something new.
beforeEach(() => {
  chat = new KefuMessages()
  chat.addListed(listed([10, '在吗'], [11, '客服：在的']))
})

// The two alike are matched in order: the first 好 becomes 12, the second 14, and the agent's 13
// moves in between.
test('what was missed comes into its place, and what the user has said is there once', () => {
  const first = say('好')
  say('好')
  chat.addListed(listed([10, '在吗'], [11, '客服：在的'], [12, '好'], [13, '客服：请讲'], [14, '好']))
  expect(shown()).toEqual(['在吗', '客服：在的', '好', '客服：请讲', '好'])
  expect(first.id).toBe(12)
})

// Id 10 has the same words but was there before the message was written, so it proves nothing;
// only 12 does.
test('a message that got no reply has been sent once the server lists it', () => {
  say('在吗', 'failed')
  chat.addListed(listed([10, '在吗'], [11, '客服：在的']))
  expect(shown()).toEqual(['在吗', '客服：在的', '在吗 failed'])
  chat.addListed(listed([12, '在吗']))
  expect(shown()).toEqual(['在吗', '客服：在的', '在吗'])
})

// The single 好 of the server goes to the message marked as sent, although the failed one was
// written first.
test('of two alike the server has that one of which it has said so', () => {
  say('好', 'failed')
  say('好')
  chat.addListed(listed([12, '好']))
  expect(shown()).toEqual(['在吗', '客服：在的', '好 failed', '好'])
})

// Clearing sentAfter is what KefuChatPageState does on a refusal. Listed 12 therefore stands as a
// message of its own, and the failed one stays behind it.
test('a refused message is never taken for one that the server has', () => {
  say('好', 'failed').sentAfter = undefined
  chat.addListed(listed([12, '好']))
  expect(shown()).toEqual(['在吗', '客服：在的', '好', '好 failed'])
})

test('an earlier message of the same words is not the one that is said while the first list is on its way', () => {
  chat = new KefuMessages()
  say('在吗', 'sending')
  chat.addListed(listed([10, '在吗']))
  expect(shown()).toEqual(['在吗', '在吗 sending'])
})

// Id 13 arrives twice and 10 is listed again, yet each is shown once.
test('older messages come before the others, new ones after them, and nothing twice', () => {
  say('好')
  const received = listed([13, '客服：请讲'])
  for (const message of [...received, ...received]) chat.addReceived(message)
  chat.addListed(listed([8, '你好'], [9, '客服：您好'], [10, '在吗']))
  expect(shown()).toEqual(['你好', '客服：您好', '在吗', '客服：在的', '好', '客服：请讲'])
})

// The server lists 10 as unread, but the agent's 11 came after it, so it counts as read; 12 has no
// answer yet. The failed 谢谢 stays unread even after markOwnRead.
test('who answers has read what came before', () => {
  const isRead = () => chat.list.filter(({ readStatus }) => readStatus).map(({ content }) => content)
  chat.addListed(listed([12, '好']))
  say('谢谢', 'failed')
  expect(isRead()).toEqual(['在吗'])
  chat.markOwnRead()
  expect(isRead()).toEqual(['在吗', '好'])
})
