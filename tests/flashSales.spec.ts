/*
 * These tests watch the flash sale page while its clock is moved by hand and while its slots fail
 * to load. `openSales` serves two slots that follow each other, from 20:00 to 22:00 and from there
 * to midnight, and goods that carry the number of their slot. `setTime` has to come before
 * `openSales`, so that the page starts at the chosen time.
 */
import { pageOf } from './locators.ts'
import { openApp } from './openApp.ts'
import { setTime } from './setTime.ts'
import { expect, type Page, type Route, test } from './test.ts'

const slots = [
  { id: 1, startTime: '20:00:00', endTime: '22:00:00' },
  { id: 2, startTime: '22:00:00', endTime: '00:00:00', sliderPicUrls: 'none' },
]

/** The goods of a slot are named after it. */
const goodsOf = (route: Route) => {
  const slot = new URL(route.request().url()).searchParams.get('configId')
  // With 3 of 8 left, 5 are sold; 62.5% is expected on the card as 62%.
  const goods = { id: 71, spuId: 100_001, seckillPrice: 990, stock: 3, totalStock: 8 }
  return route.fulfill({
    json: { code: 0, data: { list: [{ ...goods, name: `${slot}场的杯子` }], total: 1 } },
  })
}

const slot = (page: Page, name: string) => page.getByRole('tab', { name })
const card = (page: Page, name: string) => page.getByRole('button', { name: `${name}的杯子` })
/**
 * Finds the label by its first characters and compares the text of its parent, which holds label
 * and time together.
 */
const countdown = (page: Page, text: string) =>
  expect(page.getByText(/^(距|本场)/).locator('..')).toHaveText(text)

function openSales(page: Page, replies: Record<string, unknown> = {}) {
  return openApp(page, {
    address: '/mallSeckillListPage',
    replies: {
      '/promotion/seckill-config/list': slots,
      '/promotion/seckill-activity/page': goodsOf,
      ...replies,
    },
  })
}

test('a flash sale begins and ends while the page is open', async ({ page }) => {
  // 1 minute and 50 seconds before the start, yet 00:02:00 is expected: the countdown shows whole
  // minutes, rounded up. The odd ten seconds leave the test room while the clock runs.
  await setTime(page, '2026-03-20T19:58:10+08:00')
  await openSales(page)
  await expect(slot(page, '20:00 即将开始')).toHaveAttribute('aria-selected', 'true')
  await countdown(page, '距开始00:02:00')
  await expect(card(page, '1场')).toContainText('已抢62%未开始')
  await expect(card(page, '1场')).toBeDisabled()

  // Now 20:00:10, ten seconds into the first slot.
  await page.clock.fastForward('02:00')
  await countdown(page, '距结束02:00:00')
  await expect(card(page, '1场')).toContainText('马上抢')
  await card(page, '1场').tap()
  await expect(pageOf(page, '/mallGoodsDetailPage')).toBeVisible()
  await page.goBack()

  // Now 22:01:10. The first slot stays selected although it is over and the second has begun.
  await page.clock.fastForward('02:01:00')
  await countdown(page, '本场已结束')
  await expect(card(page, '1场')).toContainText('已结束')
  await slot(page, '22:00 进行中').tap()
  await expect(card(page, '2场')).toContainText('马上抢')

  // Now 23:59:10, with 50 seconds left, which are shown as one minute.
  await page.clock.fastForward('01:58:00')
  await countdown(page, '距结束00:01:00')
  // Now 00:00:10 on the next day. The slot starts over and counts the 22 hours to its next
  // beginning.
  await page.clock.fastForward('01:00')
  await expect(slot(page, '22:00 即将开始')).toBeVisible()
  await countdown(page, '距开始22:00:00')
  await expect(card(page, '2场')).toBeDisabled()
})

test('slots that cannot be loaded can be asked for again, and only the server says that there are none', async ({
  page,
}) => {
  let isOnline = false
  await openSales(page, {
    '/promotion/seckill-config/list': (route: Route) =>
      isOnline ? route.fulfill({ json: { code: 0, data: [] } }) : route.abort(),
  })
  await expect(page.getByText('网络异常')).toBeVisible()
  // A failure must not be told as an absence of sales.
  await expect(page.getByText('暂无秒杀活动')).toHaveCount(0)
  isOnline = true
  await page.getByText('点击重试').tap()
  await expect(page.getByText('暂无秒杀活动')).toBeVisible()
})
