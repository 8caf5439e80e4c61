/*
 * Checks how the content of an answer is split into texts and cards, both complete and cut off at
 * each point of its arrival.
 */
import { expect, test } from 'vitest'
import { replyParts } from './replyParts.ts'

const block = (json: string) => `\`\`\`json\n${json}\n\`\`\``
const coupon = { cardType: 'coupon', data: [] }

test.each([
  ['texts around a card', `看看\n${block(JSON.stringify(coupon))}\n还有吗`, ['看看', coupon, '还有吗']],
  ['a type in place of a card type', block('{"type":"ride"}'), [{ type: 'ride', cardType: 'ride' }]],
  ['a text in a block', block('{"type":"text","content":"好的"}'), ['好的']],
  ['a text under its other name', block('{"type":"text","text":"好的"}'), ['好的']],
  ['a block without a type', `前${block('{"data":[]}')}后`, ['前', '后']],
  ['a broken block', `前${block('{"cardType":')}后`, ['前', '后']],
  ['a block without an end', '前```json\n{"cardType":"coupon"', ['前']],
  ['other code', '用 `¥` 和\n```\n口令\n```', ['用 `¥` 和\n```\n口令\n```']],
])('reads %s', (_, content, parts) => {
  expect(replyParts(content)).toEqual(parts)
})

// Each beginning of the content is tried, from "前" alone to all but the last backtick. Only texts
// are compared, because a card may rightly appear early: its JSON can be complete before the
// closing backticks have come.
test('shows nothing of a block while it arrives', () => {
  const content = `前${block(JSON.stringify(coupon))}`
  for (let end = 1; end < content.length; end++) {
    const parts = replyParts(content.slice(0, end), true)
    expect(parts.filter((part) => typeof part === 'string')).toEqual(['前'])
  }
})
