/*
 * Drives a paged list against small made-up servers and checks what it then holds: items, status,
 * total, failure and whether more is to come. A server here is a function from a page number,
 * counted from one, to a reply; the tests change its stock between calls, hold replies back or
 * throw, while the list refreshes, loads on, removes or edits. Several tests also record the page
 * numbers, because which requests go out matters as much as the items that come back.
 */
import { expect, test, vi } from 'vitest'
import { type ListPage, PagedListController } from './PagedListController.ts'
import { RequestFailure } from './RequestFailure.ts'

/**
 * The numbers from 0 up, so an item's value is also its place in the untouched stock: page 3 of
 * ten holds 20 to 29.
 */
const items = (count: number) => Array.from({ length: count }, (_, index) => index)
const failure = new RequestFailure('系统繁忙', 500)

type Reply = ListPage<number> | Error

/** What a list holds after loading these pages, one after the other. */
const cases: [name: string, pages: Reply[], state: object][] = [
  ['all on one page', [{ items: items(10), total: 10 }], { status: 'ready', hasNext: false }],
  ['one more than a page', [{ items: items(10), total: 11 }], { hasNext: true, total: 11 }],
  ['larger pages', [{ items: items(20), total: 20, pageSize: 20 }], { hasNext: false }],
  ['smaller pages', [{ items: items(6), total: 7, pageSize: 6 }], { hasNext: true }],
  ['a cursor', [{ items: items(10), cursor: '123' }], { hasNext: true }],
  ['an empty cursor', [{ items: items(10), cursor: '' }], { hasNext: false }],
  ['the cursor "0"', [{ items: items(10), cursor: '0' }], { hasNext: false }],
  ['neither count nor cursor', [{ items: items(3) }], { status: 'ready', hasNext: false }],
  ['nothing at all', [{ items: [], total: 0 }], { status: 'empty' }],
  ['a count without items', [{ items: [], total: 5 }], { status: 'empty' }],
  [
    'an empty second page',
    [{ items: items(10), total: 11 }, { items: [] }],
    { status: 'ready', hasNext: false },
  ],
  ['a refusal', [failure], { status: 'failed', failure }],
  [
    'a second page that is refused',
    [{ items: items(10), total: 11 }, failure],
    { status: 'ready', failure, hasNext: true, items: items(10) },
  ],
]

test.each(cases)('%s', async (_, pages, state) => {
  // Replies are taken off one by one; the copy leaves the table of cases as it is.
  const replies = [...pages]
  const list = new PagedListController<number>(async () => {
    const reply = replies.shift() as Reply
    if (reply instanceof Error) throw reply
    return reply
  })
  await list.refresh()
  // Relies on each call taking one reply. A call that asked for nothing would keep this loop going
  // forever.
  while (replies.length > 0) await list.loadMore()
  expect(list).toMatchObject(state)
})

test('after a removal the next page skips nothing and repeats nothing', async () => {
  let stock = items(35).map((id) => ({ id }))
  const asked: number[] = []
  const list = new PagedListController<{ id: number }>(
    async (page) => {
      asked.push(page)
      // Fresh copies in each reply mean that the same item can be recognised by its key but not by
      // its reference.
      const pageItems = stock.slice((page - 1) * 10, page * 10).map((item) => ({ ...item }))
      return { items: pageItems, total: stock.length }
    },
    { keyOf: ({ id }) => id },
  )
  await list.refresh()
  await list.loadMore()
  const isGone = ({ id }: { id: number }) => id < 3 || id === 15
  // The stock shrinks before the list hears of it, because a removal can send requests by itself,
  // and these must meet the new stock.
  stock = stock.filter((item) => !isGone(item))
  list.remove(isGone)
  while (list.hasNext) await list.loadMore()
  expect(list).toMatchObject({ items: stock, total: 31 })
  // With 0, 1, 2 and 15 gone, page 3 starts at id 24, and going straight on to it would skip 20 to
  // 23, which have moved up to page 2. So pages 1 and 2 are asked for again before 3 and 4 bring
  // the rest of the 31.
  expect(asked).toEqual([1, 2, 1, 2, 3, 4])
})

test('without a reply after a removal, the next page brings all of them anew', async () => {
  const { server, list } = await longList()
  // Brings the list back from a hundred items to its first ten, which is why nine are left after
  // the removal.
  await list.refreshFromTop()
  server.answer = async () => {
    throw new RequestFailure()
  }
  server.stock = items(100).slice(1)
  list.remove((item) => item === 0)
  // No load is called for here: the failure comes from the request that the removal itself has
  // sent.
  await vi.waitFor(() => expect(list.failure).toBeDefined())
  expect(list.items).toEqual(items(10).slice(1))
  server.answer = async () => {}
  await list.loadMore()
  // Item 10 has moved up into the first page, so the expected items are 1 to 10. Appending page 2
  // to the nine that were left would have missed it.
  expect(list).toMatchObject({ items: server.stock.slice(0, 10), total: 99, failure: undefined })
})

test('after a pull in vain the next page leaves what is in sight where it is', async () => {
  const { server, list } = await longList()
  await list.refreshFromTop()
  await list.loadMore()
  const before = list.items
  server.answer = async () => {
    throw new RequestFailure()
  }
  expect(await list.refreshFromTop()).toBe(false)
  // The newcomer shifts everything by one place, so page 3 now starts at 19, which the list
  // already holds as its last item. The twenty in sight must stay in front, without 1000 among
  // them, and something must still be added behind.
  server.stock = [1000, ...items(100)]
  server.answer = async () => {}
  await list.loadMore()
  expect(list.items.slice(0, before.length)).toEqual(before)
  expect(list.items.length).toBeGreaterThan(before.length)
})

test('a removal asks for nothing where all is there, or nothing yet', async () => {
  const fetchPage = vi.fn(async () => ({ items: items(3), total: 3 }))
  const list = new PagedListController<number>(fetchPage)
  // Nothing is loaded yet, so this removal has no effect, and item 2 shows when the page comes.
  list.remove((item) => item === 2)
  await list.refresh()
  list.remove((item) => item === 1)
  // Leaves a turn for a request that would start one microtask late, so that the count of calls
  // below can be relied on.
  await Promise.resolve()
  expect(list).toMatchObject({ items: [0, 2], total: 2 })
  expect(fetchPage).toHaveBeenCalledTimes(1)
})

test.each([
  ['with keys', ({ id }: { id: number }) => id],
  ['without keys', undefined],
])('a server that knows neither pages nor a total is asked for one further page, %s', async (_, keyOf) => {
  // Every page brings the same twelve items and the same cursor. They are new objects each time,
  // so without keys the repetition can be told by content alone.
  const fetchPage = vi.fn(async () => ({ items: items(12).map((id) => ({ id })), cursor: 'next' }))
  const list = new PagedListController(fetchPage, { keyOf })
  for (const time of [1, 2]) {
    await list.refresh()
    // The limit of nine calls ends the test with a failure instead of an endless loop if the list
    // never finds its end.
    while (list.hasNext && fetchPage.mock.calls.length < 9) await list.loadMore()
    expect(list.items).toHaveLength(12)
    // Each round costs two requests: the first page, and one more that brings nothing new and so
    // ends the list.
    expect(fetchPage).toHaveBeenCalledTimes(2 * time)
  }
})

test('a cursor leads on past a page that only repeats the one before', async () => {
  // Page 2 adds nothing, page 3 adds 10 to 13 and page 4 adds 14 to 19. The cursors run '1', '2',
  // '3', '0': unlike in the test before, they change from page to page, so a repeated page is no
  // end, and '0' is.
  const pages = [items(10), items(10), items(14).slice(4), items(20).slice(10)]
  const list = new PagedListController<number>(async (page) => ({
    items: pages[page - 1] ?? [],
    cursor: String(page % pages.length),
  }))
  await list.refresh()
  while (list.hasNext) await list.loadMore()
  expect(list.items).toEqual(items(20))
})

test('what was removed and has come back shows after a refresh', async () => {
  const stock = [{ id: 1 }, { id: 2 }]
  const list = new PagedListController<{ id: number }>(async () => ({ items: stock, total: 2 }), {
    keyOf: ({ id }) => id,
  })
  await list.refresh()
  list.remove(({ id }) => id === 1)
  expect(list).toMatchObject({ items: [{ id: 2 }], total: 1 })
  // The server still has id 1. A removal holds against replies that were under way when it was
  // made, not against a load that starts later.
  await list.refresh()
  expect(list).toMatchObject({ items: stock, total: 2 })
})

test('pages of which nothing is shown are passed over, up to the end', async () => {
  const asked: number[] = []
  const listOf = (isShown: (item: number) => boolean) =>
    new PagedListController<number>(
      async (page) => {
        asked.push(page)
        return { items: items(35).slice((page - 1) * 10, page * 10), total: 35 }
      },
      { shows: isShown },
    )
  const list = listOf((item) => [12, 31].includes(item))
  await list.refresh()
  expect(list).toMatchObject({ items: [12], hasNext: true })
  await list.loadMore()
  expect(list).toMatchObject({ items: [12, 31], hasNext: false })
  // The refresh passes over page 1 and stops at page 2, which has 12. Loading on passes over page
  // 3 and finds 31 on page 4, the last one for a total of 35.
  expect(asked).toEqual([1, 2, 3, 4])
  const nothing = listOf(() => false)
  // One refresh runs through all the pages, and the status goes by what is shown, not by the
  // server's total of 35.
  await nothing.refresh()
  expect(nothing.status).toBe('empty')
})

test('what is removed while a page is on its way stays away, and the next page skips nothing', async () => {
  let stock = items(22)
  let removeMeanwhile = () => {}
  const list = new PagedListController<number>(async (page) => {
    const reply = { items: stock.slice((page - 1) * 10, page * 10), total: stock.length }
    // Runs after the reply has been cut from the stock, so the reply still contains the item that
    // is removed here.
    removeMeanwhile()
    return reply
  })
  const removeOnce = (removed: number) => () => {
    // Disarms itself first, so that requests which follow the removal don't remove again.
    removeMeanwhile = () => {}
    stock = stock.filter((item) => item !== removed)
    list.remove((item) => item === removed)
  }
  removeMeanwhile = removeOnce(1)
  await list.refresh()
  // The reply held 0 to 9. Without 1 that is nine items, and the expected tenth is 10, which has
  // moved up from the second page.
  expect(list.items).toEqual(stock.slice(0, 10))
  removeMeanwhile = removeOnce(3)
  await list.refresh()
  removeMeanwhile = removeOnce(5)
  while (list.hasNext) await list.loadMore()
  expect(list.items).toEqual(stock)
})

test('what has changed while a page is on its way is not undone by it, and undoes nothing else', async () => {
  const reply = Promise.withResolvers<void>()
  const order = { id: 1, isTaken: false, title: '茶' }
  const list = new PagedListController(
    async () => {
      await reply.promise
      return { items: [{ ...order, title: '茶叶' }] }
    },
    { keyOf: ({ id }) => id },
  )
  const isLoaded = list.refresh()
  // Lets the request go out, so that the edit falls while it is on its way.
  await Promise.resolve()
  list.edit(order, (item) => Object.assign(item, { isTaken: true }))
  reply.resolve()
  await isLoaded
  // The two changes are merged by field: `isTaken` comes from the edit, the title from the reply.
  expect(list.items).toEqual([{ id: 1, isTaken: true, title: '茶叶' }])
})

test('a list from which everything in sight is removed loads on, and says so when nothing is left', async () => {
  let stock = items(12)
  const list = new PagedListController<number>(async () => ({
    items: stock.slice(0, 10),
    total: stock.length,
  }))
  await list.refresh()
  stock = [10, 11]
  list.remove((item) => item < 10)
  // Ten of twelve are gone, so two are known to be left on the server, and an empty list would be
  // the wrong thing to show.
  expect(list.status).toBe('loading')
  await list.loadMore()
  expect(list).toMatchObject({ items: [10, 11], hasNext: false })
  list.remove(() => true)
  expect(list.status).toBe('empty')
})

test('all pages that are there load anew at once, and what is unchanged stays the same', async () => {
  let stock = items(35).map((id) => ({ id, isTaken: false }))
  const list = new PagedListController<{ id: number; isTaken: boolean }>(async (page) => ({
    items: stock.slice((page - 1) * 10, page * 10).map((item) => ({ ...item })),
    total: stock.length,
  }))
  await list.refresh()
  await list.loadMore()
  const former = list.items
  stock = stock.map((item) => ({ ...item, isTaken: item.id === 12 }))
  await list.refresh()
  expect(list.items).toEqual(stock.slice(0, 20))
  // Compares by reference. The server hands out copies, so the list itself has to keep the former
  // object wherever the content is equal; item 12 alone is replaced.
  expect(list.items.filter((item, index) => item !== former[index])).toEqual([{ id: 12, isTaken: true }])
  await list.loadMore()
  expect(list.items).toEqual(stock.slice(0, 30))
})

/** A list of 100 items with all its ten pages loaded. `answer` may hold a reply back, or fail. */
async function longList(isCounted = true) {
  const server = { stock: items(100), asked: [] as number[], answer: async (_page: number) => {} }
  const list = new PagedListController<number>(async (page) => {
    server.asked.push(page)
    // Cut before `answer` runs: a change of stock made in there shows in later requests but not in
    // this reply or its total.
    const reply = server.stock.slice((page - 1) * 10, page * 10)
    const { length } = server.stock
    await server.answer(page)
    return { items: reply, ...(isCounted ? { total: length } : { cursor: page * 10 < length ? 'next' : '' }) }
  })
  // A new list already expects a next page, so this loop loads the first one too.
  while (list.hasNext) await list.loadMore()
  // Forgets the ten requests made so far, so that a test sees the ones it causes.
  server.asked = []
  return { server, list }
}

test.each([
  ['numbered pages are asked for six at a time', true, 6],
  ['a page with a cursor waits for the one before', false, 1],
])('when a long list loads anew, %s', async (_, isCounted, most) => {
  const { server, list } = await longList(isCounted)
  let running = 0
  let mostRunning = 0
  server.answer = async (page) => {
    mostRunning = Math.max(mostRunning, ++running)
    // The later the page, the earlier its reply.
    await new Promise((resolve) => setTimeout(resolve, 20 - 2 * page))
    running--
  }
  expect(await list.refresh()).toBe(true)
  // Page 10 answers first and page 1 last among those under way together, so the order of the
  // items checked next can't come from the order of the replies.
  expect(mostRunning).toBe(most)
  expect(list).toMatchObject({ items: items(100), hasNext: false })
})

test.each([
  ['lost', new RequestFailure(), 1, { isLoaded: true, requests: 2 }],
  ['lost twice', new RequestFailure(), 2, { isLoaded: false, requests: 2 }],
  ['refused', new RequestFailure('没有权限', 403), 1, { isLoaded: false, requests: 1 }],
])(
  'one page of many that is %s leaves the others in sight',
  async (_, error, times, { isLoaded, requests }) => {
    const { server, list } = await longList()
    let failures = 0
    server.answer = async (page) => {
      // The counter moves for page 4 alone, so its first `times` requests fail. A lost request is
      // repeated once and no more; a refusal with a code is not repeated.
      if (page === 4 && failures++ < times) throw error
    }
    expect(await list.refresh()).toBe(isLoaded)
    expect(list.items).toEqual(items(100))
    expect(server.asked.filter((page) => page === 4)).toHaveLength(requests)
  },
)

test.each([
  ['leaves', items(100).filter((item) => item !== 3)],
  ['comes', [-1, ...items(100)]],
])(
  'an item that %s while a long list loads anew moves no other out of it, nor into it twice',
  async (_, after) => {
    const { server, list } = await longList()
    server.answer = async (page) => {
      // Page 5 still comes from the old stock and ends with 49. On a page 6 cut from the new one,
      // the loss of 3 would leave out 50, which has moved up to page 5, and the newcomer -1 would
      // bring 49 a second time.
      if (page === 5) server.stock = after
    }
    await list.refresh()
    expect(list).toMatchObject({
      items: after.slice(0, 100),
      total: after.length,
      hasNext: after.length > 100,
    })
  },
)

test('an item that moves to the next page between two requests shows once', async () => {
  const { server, list } = await longList(false)
  server.answer = async (page) => {
    if (page === 5) server.stock = [-1, ...items(100)]
  }
  await list.refresh()
  // Pages go one by one here: 5 ends with 49 and 6 begins with it again. Page 10 then ends with
  // 98, which makes 99 different items, and one of the 101 in stock is still to come.
  expect(list).toMatchObject({ items: items(99), hasNext: true })
})

test('a list that has become short is asked for no page that is gone', async () => {
  const { server, list } = await longList()
  server.stock = items(25)
  await list.refresh()
  expect(list).toMatchObject({ items: items(25), hasNext: false })
  // Ten pages were loaded before, but the first reply now tells a total of 25, which limits the
  // others to pages 2 and 3.
  expect(server.asked).toEqual([1, 2, 3])
})

test('another filter ends what still loads for the former', async () => {
  const { server, list } = await longList()
  const held = Promise.withResolvers<void>()
  server.answer = async (page) => {
    if (page > 1) return held.promise
    // The first reply has said 100 and the held ones will say 99, so the former load would have a
    // changed list before it if it went on.
    server.stock = items(99)
  }
  const late = list.refresh()
  // Page 1 is answered and six more are waiting, so the restart falls in the middle of the reload.
  await vi.waitFor(() => expect(server.asked).toHaveLength(7))
  server.stock = [200, 201]
  await list.restart()
  held.resolve()
  await late
  expect(list.items).toEqual([200, 201])
  expect(server.asked).toEqual([1, 2, 3, 4, 5, 6, 7, 1])
})

test('a reload before the first page of another filter asks for no page of the former', async () => {
  const { server, list } = await longList()
  // Not awaited, so the refresh falls before the new first page has come. One request for page 1
  // serves both calls, though ten pages were loaded before.
  void list.restart()
  await list.refresh()
  expect(server.asked).toEqual([1])
})

/** Replies that come when the test says so. */
function listWithHeldReplies() {
  const pages: number[] = []
  const answers: ((reply: ListPage<string>) => void)[] = []
  const list = new PagedListController<string>((page) => {
    pages.push(page)
    return new Promise((resolve) => answers.push(resolve))
  })
  return {
    list,
    pages,
    // The index counts requests in the order they were made, not pages. The total of 99 keeps the
    // list expecting more.
    answer: (index: number, text: string) => answers[index]?.({ items: [text], total: 99 }),
  }
}

test('the next page is asked for once, however often it is wanted', async () => {
  const { list, pages, answer } = listWithHeldReplies()
  const loads = [list.loadMore(), list.loadMore()]
  await Promise.resolve()
  answer(0, 'first')
  expect(await Promise.all(loads)).toEqual([true, true])
  expect(pages).toEqual([1])
})

test.each(['refresh', 'refreshFromTop', 'restart'] as const)(
  'a reply from before a %s comes too late',
  async (event) => {
    const { list, answer } = listWithHeldReplies()
    const early = list.refresh()
    await Promise.resolve()
    const late = list[event]()
    await Promise.resolve()
    // The older reply arrives while the newer request still runs. It is dropped, and the early
    // call also waits for the newer load and answers with its success.
    answer(0, 'old')
    answer(1, 'new')
    expect(await Promise.all([early, late])).toEqual([true, true])
    expect(list.items).toEqual(['new'])
  },
)
