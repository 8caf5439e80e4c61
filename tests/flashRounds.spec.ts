/*
 * These tests check the rounds of a flash sale, the goods of each round and the way to buy them.
 * The mocked `/tao/ddq/list` names its goods after the requested `roundTime`, so a card shows
 * which reply it came from, and the `ddqTime` of a reply says which round is current. Replies are
 * held back or broken off to see that goods and marked round stay together. The last two tests
 * follow a purchase through login, authorisation and link.
 */
import { loginPage } from './locators.ts'
import { openApp, ownUser, restart } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

/**
 * The tabs are expected to read 已开抢 for status 0, 疯抢中 for 1 and 即将开始 for 2. The odd spaces in the
 * last time must not keep its tab from showing 20:30, and the time goes back to the server exactly
 * as it came.
 */
const roundsList = [
  { ddqTime: '2024-05-01 08:00:00', status: 0 },
  { ddqTime: '2024-05-01 10:00:00', status: 1 },
  { ddqTime: ' 2024-05-01  20:30:00', status: 2 },
]

const goodsOf = (name: string) => ({
  goodsId: name,
  goodsSign: `sign-${name}`,
  dtitle: `${name}的商品`,
  endPrice: 9.9,
})

const reply = (ddqTime: string | undefined, name: string) => ({
  json: { code: 0, data: { ddqTime, roundsList, goodsList: [goodsOf(name)] } },
})

const wantedRound = (route: Route) => new URL(route.request().url()).searchParams.get('roundTime')
const round = (page: Page, name: string) => page.getByRole('tab', { name })
/**
 * Part of the name is enough: `20:30:00` also finds the goods that are named after the whole date.
 */
const goods = (page: Page, name: string) => page.getByRole('button', { name: `${name}的商品` })

function openRounds(page: Page, replies: Record<string, unknown>, preferences?: Record<string, string>) {
  return openApp(page, { address: '/listDdq', preferences, replies })
}

test('goods and their buttons always belong to the round that is marked', async ({ page }) => {
  const late = Promise.withResolvers<void>()
  const asked: (string | null)[] = []
  await openRounds(page, {
    '/tao/ddq/list': async (route: Route) => {
      const wanted = wantedRound(route)
      asked.push(wanted)
      // Only the round of 20:30 waits; once `late` is resolved, later requests for it pass at
      // once.
      if (wanted === roundsList[2]?.ddqTime) await late.promise
      // The first request has an empty `roundTime` and gets the round of 10:00, with goods called
      // 现在.
      await route.fulfill(reply(wanted || roundsList[1]?.ddqTime, wanted?.trim() || '现在'))
    },
  })
  await expect(round(page, '10:00 疯抢中')).toHaveAttribute('aria-selected', 'true')
  await expect(goods(page, '现在')).toContainText('马上抢')

  await round(page, '20:30 即将开始').tap()
  // The goods of the round before must go at once, not only when the new ones arrive.
  await expect(goods(page, '现在')).toHaveCount(0)
  await round(page, '08:00 已开抢').tap()
  await expect(goods(page, '2024-05-01 08:00:00')).toContainText('马上抢')
  // Set before the reply is released. The colon of 20:30 is encoded in the address.
  const lateReply = page.waitForResponse((response) => response.url().includes('20%3A30'))
  late.resolve()
  await (await lateReply).finished()
  await expect(goods(page, '2024-05-01 08:00:00')).toBeVisible()
  await expect(round(page, '08:00 已开抢')).toHaveAttribute('aria-selected', 'true')

  await round(page, '20:30 即将开始').tap()
  await goods(page, '20:30:00').tap()
  await expect(page.getByText('活动未开始')).toBeVisible()
  // The late reply was dropped rather than kept, so the second tap on 20:30 asks again: nothing,
  // 20:30, 08:00, 20:30.
  expect(asked).toEqual(['', ...[2, 0, 2].map((index) => roundsList[index]?.ddqTime)])
})

test('a round that cannot be loaded leaves the others in reach', async ({ page }) => {
  const failing = new Set([roundsList[0]?.ddqTime])
  await openRounds(page, {
    '/tao/ddq/list': (route: Route) => {
      const wanted = wantedRound(route) || roundsList[1]?.ddqTime
      // `delete` is true only if the round was in the set, so a round fails once and succeeds the
      // next time. A reply names its goods by the characters 11 to 15 of the time, `10:00` in
      // `2024-05-01 10:00:00`.
      return failing.delete(wanted)
        ? route.abort()
        : route.fulfill(reply(wanted, wanted?.slice(11, 16) ?? ''))
    },
  })
  await expect(goods(page, '10:00')).toBeVisible()
  await round(page, '08:00').tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await expect(goods(page, '10:00')).toHaveCount(0)
  await round(page, '10:00').tap()
  await expect(goods(page, '10:00')).toBeVisible()
  // The first failure is used up, so without this the tap would load the goods and there would be
  // nothing to retry.
  failing.add(roundsList[0]?.ddqTime)
  await round(page, '08:00').tap()
  await page.getByRole('button', { name: '点击重试' }).tap()
  await expect(goods(page, '08:00')).toBeVisible()
})

const link = 'https://s.click.taobao.com/7'
/**
 * Whichever round is asked for, the answer is the one of 10:00, which can be bought from.
 */
const running = { '/tao/ddq/list': (route: Route) => route.fulfill(reply(roundsList[1]?.ddqTime, '现在')) }

test('buying waits for the answer whether the user has authorised Taobao', async ({ page }) => {
  // Taken in this order: the first purchase hears that there is no authorisation, the second hears
  // nothing.
  const answers = [(route: Route) => route.fulfill({ json: { code: 0, data: { auth: false } } }), noAnswer]
  const answer = Promise.withResolvers<void>()
  await page.route(link, (route) =>
    route.fulfill({ contentType: 'text/html; charset=utf-8', body: '已领券' }),
  )
  await openRounds(
    page,
    {
      ...running,
      '/tao/goods/word': (route: Route) => {
        // Only the `goodsSign` brings a link, so the purchase fails if the page sends the plain
        // `goodsId`.
        const id = new URL(route.request().url()).searchParams.get('goodsId')
        return route.fulfill({ json: { code: 0, data: { link: id === 'sign-现在' ? link : '' } } })
      },
      '/tk/user/tbchannel/authed': async (route: Route) => {
        await answer.promise
        await answers.shift()?.(route)
      },
    },
    ownUser(),
  )
  await goods(page, '现在').tap()
  // As long as the question is open, the page may neither buy nor ask the user anything.
  await expect(page.getByLabel('加载中')).toBeVisible()
  answer.resolve()
  await page.getByRole('button', { name: '不要返利，直接购买' }).tap()
  await expect(page.frameLocator('iframe').getByText('已领券')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  // This time the question gets no reply, and the purchase goes ahead without the dialog.
  await goods(page, '现在').tap()
  await expect(page.frameLocator('iframe').getByText('已领券')).toBeVisible()
})

test('guests log in before they buy, unless the operator lets them buy without', async ({ page }) => {
  await openRounds(page, { ...running, '/tao/goods/word': {} })
  await goods(page, '现在').tap()
  await expect(loginPage(page)).toBeVisible()

  // Set before the restart, so that the application starts with the new setting.
  await page.route('**/app/common', (route) => route.fulfill({ json: { code: 0, data: { buyLogin: 0 } } }))
  await page.goBack()
  await restart(page)
  await goods(page, '现在').tap()
  // The reply for the link is empty, so this message proves that the guest got past the login and
  // asked for it.
  await expect(page.getByText('转链失败，请稍后再试')).toBeVisible()
})
