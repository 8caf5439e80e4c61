/*
 * Opens the pages about a user's money with prepared replies and checks which amounts they show
 * and when they ask for them anew. Replies give amounts in hundredths, so 1250 has to appear as
 * 12.50. Where a test needs a change, it swaps the reply with answer while the app is open, so the
 * new amount can only come from a further request.
 */
import { pageOf, tapBack } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type Route, test } from './test.ts'

const createTime = Date.parse('2024-03-03T14:05:00+08:00')

test('each movement of money has its sign, its state and the time when it unfreezes', async ({ page }) => {
  // The wait starts before the app opens, because the request goes out during opening and a later
  // wait could miss it.
  const asked = page.waitForRequest(/brokerage-record/)
  await openApp(page, {
    preferences: ownUser(),
    address: '/moneyList',
    replies: {
      '/trade/brokerage-record/page': {
        total: 4,
        list: [
          { title: '奖励', price: 1250, bizType: 1, status: 0, unfreezeTime: createTime, createTime },
          { title: '冻结', price: 1, bizType: 16, status: 0, createTime },
          { title: '扣回', price: 1999, bizType: 26, status: 1, createTime },
          { title: '失效', price: 100, bizType: 1, status: 3, createTime },
        ],
      },
    },
  })
  // getAll counts the repeated bizTypes parameters. The status must be there but empty: if it were
  // missing, get would return null instead of ''.
  expect(new URL((await asked).url()).searchParams.getAll('bizTypes')).toHaveLength(8)
  expect(new URL((await asked).url()).searchParams.get('status')).toBe('')
  const time = '2024年03月03日 14:05'
  for (const texts of [
    ['奖励', '+12.50元', time, `解冻时间：${time}`, '待结算'],
    ['冻结', '+0.01元', time, '待结算'],
    ['扣回', '19.99元', time, '已结算'],
    ['失效', '+1.00元', time, '已失效'],
  ]) {
    // A string in toHaveText must match the whole text of the row, so the joined parts also prove
    // what is absent: 1999 of type 26 gives 19.99元 without a plus, and a row without unfreezeTime
    // has no 解冻时间.
    const row = pageOf(page, '/moneyList').locator('div:has(> p)', { hasText: texts[0] }).first()
    await expect(row).toHaveText(texts.join(''))
  }
})

test('an amount that cannot be loaded is not 0, and comes when it is asked for again', async ({ page }) => {
  const path = '/trade/brokerage-user/get'
  await openApp(page, {
    preferences: ownUser(),
    address: '/cashIndex',
    replies: { [path]: noAnswer },
  })
  const funds = pageOf(page, '/cashIndex')
  const again = funds.getByText('点击重试')
  await expect(again).toHaveCount(2)
  const nothing = funds.getByText('0.00', { exact: true })
  await expect(nothing).toHaveCount(0)
  await answer(page, path, { brokeragePrice: 123456, frozenPrice: 0 })
  // One tap on the first text brings both amounts. The 0.00 that was forbidden before is now
  // right, because the reply says frozenPrice is 0.
  await again.first().tap()
  await expect(page.getByText('1234.56')).toBeVisible()
  await expect(nothing).toBeVisible()
})

test('after a withdrawal the balance is asked for until it comes', async ({ page }) => {
  const path = '/trade/brokerage-user/get'
  await openApp(page, {
    preferences: ownUser(),
    address: '/cashIndex',
    replies: { [path]: { brokeragePrice: 50000, frozenPrice: 0 } },
  })
  await expect(page.getByText('500.00')).toBeVisible()
  await page.getByRole('button', { name: '立即提现' }).tap()
  await expect(page.getByRole('textbox', { name: '提现金额' })).toHaveValue('500.00')
  // The first request after this fails and clears the flag, the next one gets 40000. So 400.00 can
  // only appear if the app asks again by itself.
  let fails = true
  await answer(page, path, (route: Route) => {
    if (!fails) return route.fulfill({ json: { code: 0, data: { brokeragePrice: 40000, frozenPrice: 0 } } })
    fails = false
    return route.abort()
  })
  await tapBack(page)
  await expect(page.getByText('400.00')).toBeVisible()
})

test('a withdrawal that was refused meanwhile has come back to the balance, too', async ({ page }) => {
  const withdrawal = { price: 2044, createTime, type: 6 }
  await openApp(page, {
    preferences: ownUser(),
    address: '/cashIndex',
    replies: {
      '/trade/brokerage-user/get': { brokeragePrice: 10000, frozenPrice: 0 },
      '/trade/brokerage-withdraw/page': {
        total: 1,
        list: [{ ...withdrawal, status: 10, statusName: '审核中' }],
      },
    },
  })
  await expect(page.getByText('100.00')).toBeVisible()
  const refused = { ...withdrawal, status: 20, statusName: '已退回' }
  await answer(page, '/trade/brokerage-withdraw/page', { total: 1, list: [refused] })
  // Both replies change before the tap. The refused 2044 is back in the balance, 10000 + 2044 =
  // 12044, and going back must show 120.44 as well as the new state on the button.
  await answer(page, '/trade/brokerage-user/get', { brokeragePrice: 12044, frozenPrice: 0 })
  await page.getByRole('button', { name: '审核中' }).tap()
  await expect(page.getByText('已退回')).toBeVisible()
  await tapBack(page)
  await expect(page.getByText('120.44')).toBeVisible()
  await expect(page.getByRole('button', { name: '已退回' })).toBeVisible()
})
