/*
 * Drives the lists of the gallery by finger and by scrolling: refreshing with a pull, loading
 * further pages, drawing only the cards near the screen and keeping the place. openList finds a
 * list by its title and returns its region, its scrolling element and a way to tap a text inside
 * it. The paged list has buttons of its own that switch between items, no items and no network,
 * and it shows how many requests it has sent. These switches act on later requests, so a test taps
 * them before the pull or the scroll that is to feel them.
 */
import { openGallery } from './openGallery.ts'
import { drag, putFinger } from './swipe.ts'
import { expect, type Locator, type Page, test } from './test.ts'

async function openList(page: Page, title: string) {
  await openGallery(page, 'lists')
  const list = page.getByRole('region', { name: title, exact: true })
  await list.scrollIntoViewIfNeeded()
  return {
    list,
    scroller: list.locator('[data-scroller]'),
    tap: (name: string) => list.getByText(name, { exact: true }).tap(),
  }
}

/**
 * Gives the point in the coordinates of the window, which the finger needs. An element that is not
 * visible has no box, and the test then ends here instead of dragging somewhere else.
 */
async function middle(target: Locator): Promise<[number, number]> {
  const box = await target.boundingBox()
  if (!box) throw new Error('Not on screen')
  return [box.x + box.width / 2, box.y + box.height / 2]
}

/**
 * The way lies evenly around the middle: 300 runs from 150 above it to 150 below. The scroller has
 * to be taller than the distance, or the finger would start outside it.
 */
async function pull(page: Page, scroller: Locator, distance: number) {
  const [x, y] = await middle(scroller)
  await drag(page, [x, y - distance / 2], [x, y + distance / 2])
}

/**
 * Moves the list without a finger. The browser stops at the ends, so 9999 means the bottom of a
 * short list and -9999 its top.
 */
const scrollBy = (scroller: Locator, distance: number) =>
  scroller.evaluate((element, top) => element.scrollBy(0, top), distance)

test('a pulled list refreshes; without a reply it says so and keeps its items', async ({ page }) => {
  const { list, scroller, tap } = await openList(page, 'Paged list')
  await expect(list.getByText('商品1', { exact: true })).toBeVisible()
  const [x, y] = await middle(scroller)
  // The finger stays down between the moves, so that both hints can be read. After 80 pixels the
  // list still asks for more, after 200 it offers to refresh on release.
  const finger = await putFinger(page, [x, y - 150])
  await finger.moveTo([x, y - 70])
  await expect(list.getByText('下拉刷新')).toBeInViewport()
  await finger.moveTo([x, y + 50])
  await expect(list.getByText('松开刷新')).toBeInViewport()
  await finger.lift()
  await expect(list.getByText('刷新成功')).toBeInViewport()
  // The message has to go by itself. It was awaited in sight just above, so this check can not
  // pass before it has come.
  await expect(list.getByText('刷新成功')).not.toBeInViewport()

  await tap('断网')
  await pull(page, scroller, 300)
  await expect(list.getByText('网络异常')).toBeInViewport()
  await expect(list.getByText('网络异常')).not.toBeInViewport()
  await expect(list.getByText('商品1', { exact: true })).toBeInViewport()
})

test('a list that can not load offers to try again, and an empty one says so', async ({ page }) => {
  const { list, tap } = await openList(page, 'Paged list')
  await tap('断网')
  // Without this the items already loaded would stay in sight. Starting over is what leaves the
  // list with nothing but the failure.
  await tap('重新进入')
  await expect(list.getByRole('button', { name: '网络异常 点击重试' })).toBeVisible()
  await tap('没有商品')
  await list.getByText('点击重试').tap()
  await expect(list.getByText('暂无数据')).toBeVisible()
  await expect(list.getByText('点击重试')).toHaveCount(0)
})

test('the next page comes before the end, once, and can be tried again', async ({ page }) => {
  const { list, scroller, tap } = await openList(page, 'Paged list')
  await expect(list.getByText('商品1', { exact: true })).toBeVisible()
  await scrollBy(scroller, 400)
  await expect(list.getByText('2 次请求')).toBeVisible()
  // Shows that the second page was asked for early: the last item of the first page is still below
  // the edge while 商品11 is already attached.
  await expect(list.getByText('商品10', { exact: true })).not.toBeInViewport()
  await expect(list.getByText('商品11', { exact: true })).toBeAttached()
  await tap('断网')
  await scrollBy(scroller, 9999)
  const failure = list.getByRole('button', { name: '网络异常' })
  await expect(failure).toBeInViewport()
  // The third request is the one that failed. Standing at the end must not send another until
  // somebody taps.
  await expect(list.getByText('3 次请求')).toBeVisible()

  await tap('有商品')
  await failure.tap()
  await expect(list.getByText('商品21', { exact: true })).toBeAttached()
  await scrollBy(scroller, 9999)
  await expect(list.getByText('我是有底线的')).toBeInViewport()
  await expect(list.getByText('商品25', { exact: true })).toBeInViewport()
  // The tap on the failure is the fourth request. It brings 商品21 to 商品25, a page that is not full,
  // and nothing more is asked for after it.
  await expect(list.getByText('4 次请求')).toBeVisible()
})

test('a refresh that overtakes the next page leaves the list able to load on', async ({ page }) => {
  const { list, scroller, tap } = await openList(page, 'Paged list')
  await expect(list.getByText('商品1', { exact: true })).toBeVisible()
  await tap('断网')
  // The next page is asked for without a network, and the refresh follows without waiting for the
  // outcome. Whatever became of that page, the list must not go on taking it for loading or
  // failed, or 商品11 would never come.
  await scrollBy(scroller, 9999)
  await tap('有商品')
  await scrollBy(scroller, -9999)
  await pull(page, scroller, 300)
  await expect(list.getByText('刷新成功')).toBeInViewport()
  await scrollBy(scroller, 9999)
  await expect(list.getByText('商品11', { exact: true })).toBeAttached()
})

test('a list comes back to its place when the card under the finger goes', async ({ page }) => {
  const { list, scroller, tap } = await openList(page, 'Paged list')
  await expect(list.getByText('商品1', { exact: true })).toBeVisible()
  await tap('没有商品')
  const [x, y] = await middle(scroller)
  const finger = await putFinger(page, [x - 50, y - 150])
  await finger.moveTo([x - 50, y - 80])
  await expect(list.getByText('下拉刷新')).toBeInViewport()
  // The finger is still down, so the click is dispatched straight to the button instead of being
  // tapped.
  await list.getByText('重新进入').dispatchEvent('click')
  // The touch has now lost the element on which it began. Lifting the finger must still bring the
  // list back from its pulled place.
  await expect(list.getByText('商品1', { exact: true })).toHaveCount(0)
  await finger.lift()
  await expect(list.getByText('下拉刷新')).not.toBeInViewport()
})

/** The cards in the page, and how far each stands from the one above it in its column. */
function drawnCards(scroller: Locator) {
  // Runs inside the page. Cards count as one column when their left edges are exactly equal, and
  // they are taken in the order of the document, which has to run from top to bottom for the gaps
  // to make sense.
  return scroller.evaluate((element) => {
    const columns = new Map<number, DOMRect[]>()
    for (const card of element.querySelectorAll('[data-index]')) {
      const box = card.getBoundingClientRect()
      columns.set(box.left, [...(columns.get(box.left) ?? []), box])
    }
    const boxes = [...columns.values()]
    // slice(1) shifts the index by one, so column[index] is the card above: the second card has
    // index 0. An overlap gives a negative gap, which the absolute value below still reveals.
    // Without two cards in some column there is no gap at all, and the maximum is -Infinity rather
    // than 0.
    const gaps = boxes.flatMap((column) =>
      column.slice(1).map((box, index) => box.top - (column[index]?.bottom ?? 0)),
    )
    const { top, bottom } = element.getBoundingClientRect()
    return {
      count: boxes.flat().length,
      columns: boxes.length,
      largestGap: Math.max(...gaps.map(Math.abs)),
      fillsTheScreen: boxes.every(
        (column) => (column[0]?.top ?? 0) <= top && (column.at(-1)?.bottom ?? 0) >= bottom,
      ),
    }
  })
}

test('of 10,000 items only those around the screen are in the page, wherever it stands', async ({ page }) => {
  const { list, scroller } = await openList(page, '10,000 items of any height')
  await expect(list.getByText('商品1', { exact: true })).toBeVisible()
  // Short ways stay near the cards already drawn, long ones land where nothing has been drawn yet,
  // and both are tried downwards and upwards.
  for (const distance of [200, 700, 5000, 400_000, -300_000, -700]) {
    await scrollBy(scroller, distance)
    // Cards may be drawn a moment after the scroll, so the state is polled until the columns touch
    // and cover the screen.
    await expect
      .poll(() => drawnCards(scroller), `after scrolling by ${distance}`)
      .toEqual({ count: expect.any(Number), columns: 2, largestGap: 0, fillsTheScreen: true })
    expect((await drawnCards(scroller)).count).toBeLessThan(40)
  }
  // One scroll may not reach the end if the list grows while further cards are drawn, so it is
  // repeated until the last line is in sight. The short timeout keeps each attempt brief.
  await expect(async () => {
    await scrollBy(scroller, 99_999_999)
    await expect(list.getByText('我是有底线的')).toBeInViewport({ timeout: 300 })
  }).toPass()
  await expect(list.getByText('商品10000', { exact: true })).toBeInViewport()
})

test('a list keeps its place under another page', async ({ page }) => {
  const { list, scroller } = await openList(page, 'One scroll with other views')
  await scrollBy(scroller, 6000)
  await expect(list.getByText('商品80', { exact: true })).toBeAttached()
  // The text stands for the cards that are drawn, so an equal result means the same offset and the
  // same items.
  const place = () => scroller.evaluate(({ scrollTop, textContent }) => ({ scrollTop, textContent }))
  const before = await place()
  // A new hash opens another page over the list and adds the step in the history that goBack then
  // takes.
  await page.evaluate(() => {
    location.hash = '#styles'
  })
  await expect(list).not.toBeInViewport()
  await page.goBack()
  await expect(list.getByText('精选')).toBeInViewport()
  expect(await place()).toEqual(before)
})
