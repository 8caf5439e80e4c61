/*
 * Checks when GoodsLinks asks for new links and when it returns earlier ones. The maker of links
 * is replaced by a mock whose answers are queued in order, so the number of requests shows in
 * which answer comes back. The mock is shared, and each test must use up what it queues or the
 * rest would reach the next one.
 */
import { expect, test, vi } from 'vitest'
import { makeGoodsLinks } from '#/actions/platforms/convertGoodsLinkByPlatform.ts'
import { GoodsLinks } from './GoodsLinks.ts'

// Vitest moves this call above the imports, so GoodsLinks gets the mock too.
vi.mock('#/actions/platforms/convertGoodsLinkByPlatform.ts', () => ({ makeGoodsLinks: vi.fn() }))
const answer = vi.mocked(makeGoodsLinks)

test('links that are kept serve until the user changes', async () => {
  const links = new GoodsLinks({ areKept: true })
  // The empty link isn't kept, so the second call asks again. The third has no answer queued and
  // can pass just by reusing A.
  answer.mockResolvedValueOnce({ link: '' }).mockResolvedValueOnce({ link: 'A' })
  expect(await links.make({})).toEqual({})
  expect(await links.make({})).toEqual({ link: 'A' })
  expect(await links.make({})).toEqual({ link: 'A' })
  links.forget()
  answer.mockResolvedValueOnce({ link: 'B' })
  expect(await links.make({})).toEqual({ link: 'B' })
})

test('links without the short one, with which goods are shared, are asked for again', async () => {
  const links = new GoodsLinks({ areKept: true })
  // The second call asks again because shortUrl is "", and its failure falls back to the links
  // already made. The third call is for a buyer and takes no answer from the queue, which leaves B
  // for the fourth.
  answer
    .mockResolvedValueOnce({ link: 'A', shortUrl: '' })
    .mockRejectedValueOnce(new Error('no reply'))
    .mockResolvedValueOnce({ link: 'A', shortUrl: 'B' })
  expect(await links.make({}, true)).toEqual({ link: 'A', shortUrl: '' })
  expect(await links.make({}, true)).toEqual({ link: 'A', shortUrl: '' })
  expect(await links.make({}), 'who buys does not need it').toEqual({ link: 'A', shortUrl: '' })
  expect(await links.make({}, true)).toEqual({ link: 'A', shortUrl: 'B' })
})

test('where links are made anew each time, an earlier one stands in for a missing one', async () => {
  const links = new GoodsLinks({ areKept: false })
  // New links replace the earlier ones whole: A is gone once B comes. The empty third answer
  // changes nothing.
  answer
    .mockResolvedValueOnce({ link: 'A' })
    .mockResolvedValueOnce({ shortUrl: 'B' })
    .mockResolvedValueOnce({})
  expect(await links.make({})).toEqual({ link: 'A' })
  expect(await links.make({})).toEqual({ shortUrl: 'B' })
  expect(await links.make({})).toEqual({ shortUrl: 'B' })
})

test('a share word that comes without a link serves beside the links that are there', async () => {
  const links = new GoodsLinks({ areKept: false })
  // An answer with a link replaces everything, even the word with "". One with just a word is
  // merged, so A stays beside the new word.
  answer
    .mockResolvedValueOnce({ link: '', klUrl: '口令' })
    .mockResolvedValueOnce({ link: 'A', klUrl: '' })
    .mockResolvedValueOnce({ link: '', klUrl: '新口令' })
  expect(await links.make({})).toEqual({ klUrl: '口令' })
  expect(await links.make({})).toEqual({ link: 'A', klUrl: '' })
  expect(await links.make({})).toEqual({ link: 'A', klUrl: '新口令' })
})
