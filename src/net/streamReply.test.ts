/*
 * Feeds pieces of text to eventsIn through an async generator, collects what it yields and
 * compares the list with the expected records. A piece may cut a line anywhere, so the cases cover
 * joining, a last line without its end, and lines that hold no record and drop out.
 */
import { expect, test } from 'vitest'
import { eventsIn } from './streamReply.ts'

async function* arriving(texts: string[]) {
  yield* texts
}

async function read(texts: string[]) {
  const events = []
  for await (const event of eventsIn(arriving(texts))) events.push(event)
  return events
}

test.each([
  ['with and without a blank', ['data: {"a":1}\ndata:{"a":2}\n'], [{ a: 1 }, { a: 2 }]],
  ['with a carriage return', ['data:{"a":1}\r\n\r\n'], [{ a: 1 }]],
  ['in pieces', ['da', 'ta:{"a"', ':1}\nda', 'ta:{"a":2}\n'], [{ a: 1 }, { a: 2 }]],
  ['after a mark in the middle', ['data:{"a":1}\ndata:[DONE]\ndata:{"a":2}\n'], [{ a: 1 }, { a: 2 }]],
  ['without an end of the line', ['data:{"a":1}'], [{ a: 1 }]],
  ['between other fields', [': hi\nevent: x\nid: 5\ndata: {"a":1}\ndata: 7\ndata: {"a"\n'], [{ a: 1 }]],
  ['as a refusal in place of the stream', ['{"code":500,"msg":"忙"}'], [{ code: 500, msg: '忙' }]],
])('reads events %s', async (_, arrivals, events) => {
  expect(await read(arrivals)).toEqual(events)
})
