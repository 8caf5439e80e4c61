import { expect, test } from 'vitest'
import { type ListPage, PagedListController } from './PagedListController.ts'

const items = (count: number) => Array.from({ length: count }, (_, index) => index)
const loaded = expect.toSatisfy((flag: number) => flag > 1e12)

type Reply = ListPage<number> | null

/** What a list holds after loading these pages, one after the other. */
const cases: [name: string, pages: Reply[], state: object][] = [
  ['all on one page', [{ items: items(10), total: 10 }], { hasNext: false, page: 1, flag: loaded }],
  ['one more than a page', [{ items: items(10), total: 11 }], { hasNext: true, page: 2 }],
  ['larger pages than counted', [{ items: items(20), total: 25 }], { hasNext: true, page: 2 }],
  ['a count as text', [{ items: items(10), total: '11' }], { hasNext: true, page: 2, flag: loaded }],
  ['an unreadable count', [{ items: items(10), total: {} }], { hasNext: false, flag: loaded }],
  ['a cursor', [{ items: items(10), cursor: '123' }], { hasNext: true, cursor: '123', page: 2 }],
  ['an empty cursor', [{ items: items(10), cursor: '' }], { hasNext: false, page: 1 }],
  ['the cursor "0"', [{ items: items(10), cursor: '0' }], { hasNext: false }],
  ['the cursor 0', [{ items: items(10), cursor: 0 }], { hasNext: false, cursor: '0' }],
  ['neither count nor cursor', [{ items: items(3) }], { hasNext: false, flag: loaded }],
  ['nothing at all', [{ items: [], total: 0 }], { hasNext: false, flag: 2 }],
  [
    'an empty second page',
    [
      { items: items(10), total: 11 },
      { items: [], total: 11 },
    ],
    { flag: loaded },
  ],
  ['something that is no list', [{ items: {} as never, total: 5 }], { flag: 1, msg: '网络异常' }],
  ['no reply', [null], { flag: 1, msg: '网络异常', page: 1, hasNext: true }],
  [
    'no reply for the second page',
    [{ items: items(10), total: 11 }, null],
    { flag: -1, msg: '网络异常', page: 2, hasNext: true, list: items(10) },
  ],
]

test.each(cases)('%s', async (_, pages, state) => {
  const controller = new PagedListController<number>()
  for (const [index, reply] of pages.entries()) await controller.load(index === 0, async () => reply)
  expect({ ...controller.listStateToJson(), cursor: controller.cursor }).toMatchObject(state)
})

test('a refresh begins anew and keeps only its own page', async () => {
  const controller = new PagedListController<number>()
  for (const refresh of [true, false, false, true]) {
    await controller.load(refresh, async (page) => ({ items: [page], total: 99 }))
  }
  expect(controller.listStateToJson()).toMatchObject({ list: [1], page: 2 })
})

/** Replies that come when the test says so. */
function heldReplies() {
  const pages: number[] = []
  const answers: ((reply: ListPage<string>) => void)[] = []
  const fetchPage = (page: number) => {
    pages.push(page)
    return new Promise<ListPage<string>>((resolve) => answers.push(resolve))
  }
  return {
    pages,
    fetchPage,
    answer: (index: number, text: string) => answers[index]?.({ items: [text], total: 99 }),
  }
}

test('the next page is asked for once, however often it is wanted', async () => {
  const controller = new PagedListController<string>()
  const server = heldReplies()
  const loads = [controller.load(false, server.fetchPage), controller.load(false, server.fetchPage)]
  server.answer(0, 'first')
  await Promise.all(loads)
  expect(server.pages).toEqual([1])
  expect(controller.items).toEqual(['first'])
})

test.each(['refresh', 'restart'])('a reply from before a %s comes too late', async (event) => {
  const controller = new PagedListController<string>()
  const server = heldReplies()
  const early = controller.load(true, server.fetchPage)
  if (event === 'restart') controller.restart()
  const late = controller.load(true, server.fetchPage)
  server.answer(1, 'new')
  await late
  server.answer(0, 'old')
  await early
  expect(controller.items).toEqual(['new'])
})

test('who waits for a load that a refresh has overtaken hears how the refresh ended', async () => {
  const controller = new PagedListController<string>()
  const server = heldReplies()
  const early = controller.load(true, server.fetchPage)
  const late = controller.load(true, server.fetchPage)
  server.answer(0, 'old')
  await Promise.resolve()
  server.answer(1, 'new')
  expect(await early).toBe(await late)
  expect(controller.items).toEqual(['new'])
})
