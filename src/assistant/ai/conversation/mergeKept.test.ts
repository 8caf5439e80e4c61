/*
 * Runs mergeKept on ten pairs of a talk as it stands and the entries the server keeps, and
 * compares the merged talk with the texts expected. The talks are built from real Question and
 * Answer objects, since the merge completes answers in place and has to hand back the very objects
 * it was given.
 */
import { expect, test } from 'vitest'
import type { AiMessage } from '#/services/assistant/aiMessage.ts'
import { Answer } from './Answer.ts'
import { mergeKept } from './mergeKept.ts'
import { type Message, Notice, Question } from './messages.ts'

const part = (content: string, id?: number) => ({ id, content, productData: [] })
const createTime = new Date(2026, 0, 1)
const asked = (content: string): AiMessage => ({ ...part(content), createTime, isQuestion: true })
const answered = (content: string, id: number): AiMessage => ({
  ...part(content, id),
  createTime,
  isQuestion: false,
})

/** A question with an answer as far as it has arrived. */
function talk(text: string, content: string, state: 'coming' | 'whole' | 'broken', id?: number) {
  // An answer with neither end() nor breakOff() is still coming. Without an id it can be found
  // again only through this question, which the Answer is given here.
  const question = new Question(text)
  const answer = new Answer(question)
  answer.add(part(content, id))
  if (state === 'whole') answer.end()
  if (state === 'broken') answer.breakOff()
  return [question, answer]
}

/**
 * An answer shows its state as well, so that a completed "有三款 whole" differs from "有三 broken". A
 * position request has no text and would give false.
 */
function shownText(message: Message) {
  if (message.kind === 'answer') return `${message.reply.content} ${message.state}`
  return 'text' in message && message.text
}

// With the same question twice, the second 伞 must not match the first one again, which is why
// matched messages are remembered. In the row about a failed server, the first 伞 and its empty
// answer 2 are skipped because 伞 follows again; the empty answer 6 is last and stays.
test.each([
  ['a talk of another day', [], [asked('伞'), answered('有', 2)], ['伞', '有 whole']],
  [
    'an answer that broke off before its id came',
    talk('伞', '', 'broken'),
    [asked('伞'), answered('有三款', 2)],
    ['伞', '有三款 whole'],
  ],
  [
    'an answer that broke off in the middle',
    talk('伞', '有三', 'broken', 2),
    [asked('伞'), answered('有三款', 2)],
    ['伞', '有三款 whole'],
  ],
  [
    'an answer of which the server has no more',
    talk('伞', '有三', 'broken', 2),
    [asked('伞'), answered('有三', 2)],
    ['伞', '有三 broken'],
  ],
  [
    'an answer that is still arriving',
    talk('伞', '有三', 'coming', 2),
    [asked('伞'), answered('', 2)],
    ['伞', '有三 coming'],
  ],
  [
    'two at once, which the server keeps in another order',
    [...talk('伞', '有', 'whole', 3), ...talk('杯', '没有', 'whole', 4)],
    [asked('伞'), asked('杯'), answered('没有', 4), answered('有', 3)],
    ['伞', '有 whole', '杯', '没有 whole'],
  ],
  [
    'the same question twice',
    [...talk('伞', '有', 'whole', 2), ...talk('伞', '还有', 'whole', 4)],
    [asked('伞'), answered('有', 2), asked('伞'), answered('还有', 4)],
    ['伞', '有 whole', '伞', '还有 whole'],
  ],
  [
    'what was asked again after the server had failed',
    talk('伞', '有', 'whole', 4),
    [asked('伞'), answered('', 2), asked('伞'), answered('有', 4), asked('杯'), answered('', 6)],
    ['伞', '有 whole', '杯', ' broken'],
  ],
  [
    'what the server does not hold yet',
    [...talk('伞', '有', 'whole', 2), new Notice('已定位'), ...talk('杯', '', 'broken')],
    [asked('伞'), answered('有', 2)],
    ['伞', '有 whole', '已定位', '杯', ' broken'],
  ],
  [
    'what was asked on another phone',
    talk('伞', '有', 'whole', 2),
    [asked('伞'), answered('有', 2), asked('杯'), answered('没有', 4)],
    ['伞', '有 whole', '杯', '没有 whole'],
  ],
])('keeps %s', (_, messages, kept, expected) => {
  const merged = mergeKept(messages, kept)
  expect(merged.map(shownText)).toEqual(expected)
  // The filter compares by identity: a message replaced by an equal copy would drop out and leave
  // the list too short. It also proves that the order on the phone wins over that of the server.
  expect(merged.filter((message) => (messages as Message[]).includes(message))).toEqual(messages)
})
