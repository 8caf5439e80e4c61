/*
 * Runs the points page in a browser: daily sign-in, tasks, the exchange of points for red packets,
 * and a packet used on an order. A test opens the app with openApp, giving it preferences, a start
 * address and replies for single server paths. A reply is plain data or a route handler, and
 * handlers share variables with the test body, so a test changes the server's behaviour midway by
 * setting a flag or by calling answer. Tests that depend on the date call setTime before openApp,
 * and those that pass midnight move the page's clock afterwards. The locators are lazy, so one
 * constant can be checked before and after a change.
 */
import { button, loginPage, pageOf, spentBefore } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { noAnswer, refuse } from './replies.ts'
import { setTime } from './setTime.ts'
import { expect, type Page, type Route, test } from './test.ts'
import { logInWithWeChat } from './weChatLogin.ts'

const tasksPage = '/userTaskPage?showArrowBack=true'
const reward = (page: Page) => page.getByRole('dialog', { name: '恭喜获得' })
const confirm = (page: Page) => page.getByRole('button', { name: '确定' }).tap()
/**
 * hasText matches a part of the row's text, so a row can be found by its title or by an amount
 * such as 0.00元.
 */
const task = (page: Page, name: string) => page.getByRole('listitem').filter({ hasText: name })
/**
 * The accessible name starts with this label and ends with the balance, which is why the tests
 * read the balance with patterns such as /2300$/.
 */
const points = (page: Page) => page.getByRole('button', { name: /^积分明细/ })
const tab = (page: Page, name: string) => page.getByRole('tab', { name })

test('tasks bring points, these a red packet, and that rides on an order', async ({ page }) => {
  await openApp(page, {
    preferences: ownUser(),
    address: tasksPage,
  })
  await expect(reward(page)).toContainText('+5')
  await confirm(page)
  await expect(page.getByRole('button', { name: '已签到' })).toHaveCount(4)
  // This account stands at 2295 before the sign-in, as later tests show. The 5 points of today
  // make it 2300, and the 10 points of the task below make it 2310.
  await expect(points(page)).toHaveAccessibleName(/2300$/)

  const browse = task(page, '逛逛淘宝返利好物')
  await browse.getByRole('button', { name: '去逛逛' }).tap()
  await expect(page.getByRole('heading', { name: '淘宝返利' })).toBeVisible()
  await page.goBack()
  // The same row offers 领取 in place of 去逛逛 once the user has been to the page and come back.
  // Nothing is credited before this tap.
  await browse.getByRole('button', { name: '领取' }).tap()
  await expect(reward(page)).toContainText('+10')
  await confirm(page)
  await expect(browse.getByRole('button', { name: '已完成' })).toBeDisabled()
  await expect(points(page)).toHaveAccessibleName(/2310$/)

  await page.getByRole('button', { name: '换红包' }).tap()
  await task(page, '年度大红包').getByRole('button').tap()
  await page.getByRole('dialog').getByRole('button', { name: '兑换', exact: true }).tap()
  // The refused exchange must cost nothing. The balance of 2260 further down is 2310 less 50 for
  // the second packet alone.
  await expect(page.getByText('积分不足')).toBeVisible()
  await task(page, '新手专享').getByRole('button').tap()
  await page.getByRole('dialog').getByRole('button', { name: '兑换', exact: true }).tap()
  await expect(page.getByText('兑换成功')).toBeVisible()
  // More than one element may carry this label by now, and an assertion on several matches would
  // throw, so the last one in the document is taken.
  await expect(points(page).last()).toHaveAccessibleName(/2260$/)

  await page.getByRole('button', { name: '我的红包' }).tap()
  // Panels of the tabs that are not chosen are inert. The selector therefore follows the chosen
  // tab, and so does packet, which is built on it.
  const list = page.locator('[role=tabpanel]:not([inert])')
  const packet = list.getByRole('article').filter({ hasText: '0.50元' })
  await tab(page, '未使用').tap()
  // Ratio 1 asks for the whole article on the screen, so a panel that is still partly outside does
  // not pass.
  await expect(packet).toBeInViewport({ ratio: 1 })
  await packet.getByRole('button', { name: '使用' }).tap()
  await page.getByRole('button', { name: '兑现红包' }).first().tap()
  await confirm(page)
  await expect(page.getByText('兑现成功')).toBeVisible()
  // A used packet leaves the tab of unused ones. It has to turn up again under 全部, with a disabled
  // button, to show that it was not simply lost.
  await expect(packet).toHaveCount(0)
  await tab(page, '全部').tap()
  await expect(packet.getByRole('button', { name: '已使用' })).toBeDisabled()
})

test('an order is opened with the red packets that can be added to it', async ({ page }) => {
  const sent: unknown[] = []
  const now = Date.now()
  await setTime(page, now)
  // The clock stands still at the moment that the records are built from. Packet 5 expires 500 ms
  // later and would otherwise run out while the test is still working.
  await page.clock.setFixedTime(now)
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'token' },
    address: '/userHbListPage?fee=0&orderId=77&platform=jd',
    replies: {
      '/taokemember/user-task-hb-record/page': (route: Route) => {
        const { searchParams } = new URL(route.request().url())
        sent.push(Object.fromEntries(searchParams))
        // Each record leads to another button, in this order: 5 has not expired and is unused
        // (使用), 6 has status 1 and counts as used although its time is over (已使用), 7 is unused but
        // expired (已失效).
        const list = [
          { id: 5, price: 0, expired: now + 500, orderStatus: 0 },
          { id: 6, price: 100, expired: 1000, orderStatus: 1 },
          { id: 7, price: 200, expired: 1000, orderStatus: 0 },
        ]
        return route.fulfill({ json: { code: 0, data: { list, total: 3 } } })
      },
      '/taokemember/user-task-hb-record/update': (route: Route) => {
        sent.push(route.request().postDataJSON())
        // Both handlers push to sent before this check. The list request is entry one, so the
        // first binding makes two and is refused, while the second makes at least three and
        // succeeds.
        return route.fulfill({ json: sent.length < 3 ? { code: 1, msg: '' } : { code: 0 } })
      },
    },
  })
  await expect(page.getByText('满0.01可用')).toBeVisible()
  await expect(page.getByRole('tab')).toHaveCount(0)
  await expect(page.getByRole('article').getByRole('button')).toHaveText(['使用', '已使用', '已失效'])
  await page.getByRole('button', { name: '使用', exact: true }).tap()
  await expect(page.getByText('绑定失败，联系客服处理')).toBeVisible()
  await page.getByRole('button', { name: '使用', exact: true }).tap()
  await expect(page.getByText('兑现成功')).toBeVisible()
  // A successful binding closes the page. After the refused one it had to stay open, or the second
  // tap would have found no button.
  await expect(pageOf(page, '/userHbListPage')).toHaveCount(0)
  const binding = { id: 5, orderId: '77', orderPlatform: 'jd' }
  // Query values arrive as strings. The fee of 0 from the address has to be passed on and not
  // dropped as if it were absent.
  expect(sent[0]).toEqual({ pageNo: '1', pageSize: '10', status: '0', fee: '0' })
  // Only the bodies of the bindings have an id, which tells them from the list queries. The second
  // attempt must send the same packet and order as the first.
  expect(sent.filter((one) => 'id' in (one as object))).toEqual([binding, binding])
})

test('after an exchange without a reply the user is asked before the next one', async ({ page }) => {
  const user = { id: 1, nickname: '南风', point: 100 }
  // While this is true, the user's balance cannot be read. The handler looks at it on each
  // request, so setting it takes effect at once.
  let userFails = false
  let exchanges = 0
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'token' },
    address: '/userTaskHbListPage',
    replies: {
      '/tk/user/get': (route: Route) =>
        userFails ? route.abort() : route.fulfill({ json: { code: 0, data: user } }),
      '/taokemember/user-task-hb-config/page': { list: [{ id: 1, point: 100, daily: 1 }] },
      '/taokemember/user-task-hb-record/create': (route: Route) => {
        exchanges++
        // From the first exchange on, the balance is out of reach too, so the page cannot find out
        // whether the lost exchange has spent the points.
        userFails = true
        return route.abort()
      },
    },
  })
  const exchange = async () => {
    await task(page, '0.00元').getByRole('button').tap()
    await page.getByRole('dialog').getByRole('button', { name: '兑换', exact: true }).tap()
  }
  await expect(points(page)).toHaveAccessibleName(/100$/)
  await exchange()
  await expect(page.getByText('网络异常')).toBeVisible()
  // The first message has to be gone before the next exchange, or the check after that one would
  // be met by the old message.
  await expect(page.getByText('网络异常')).toBeHidden()
  // This attempt ends in a network error as well, but without a second create request: the counter
  // at the end is still 1.
  await exchange()
  await expect(page.getByText('网络异常')).toBeVisible()
  await expect(points(page)).toHaveAccessibleName(/100$/)
  userFails = false
  // The handler answers with this very object, so the server now reports 0 of the former 100
  // points, as if the lost exchange had gone through.
  user.point = 0
  await exchange()
  await expect(spentBefore(page)).toContainText('现在有0积分')
  await button(spentBefore(page), '继续').tap()
  // Going on does not force the exchange: 0 points are fewer than the 100 that the packet costs,
  // so the page refuses without asking the server.
  await expect(page.getByText('积分不足')).toBeVisible()
  expect(exchanges).toBe(1)
})

test('a guest sees seven open days and logs in to sign in', async ({ page }) => {
  let signIns = 0
  await openApp(page, {
    address: tasksPage,
    replies: {
      '/member/sign-in/record/create': (route: Route) => {
        signIns++
        return route.continue()
      },
    },
  })
  await expect(page.getByRole('button', { name: /^第\d天/ })).toHaveCount(7)
  await expect(page.getByRole('button', { name: '已签到' })).toHaveCount(0)
  // The comma in the pattern pins the whole number to 0. Without it, 2300 would match as well.
  await expect(points(page)).toHaveAccessibleName(/，0$/)
  await page.getByRole('button', { name: '第1天，签到' }).tap()
  await expect(loginPage(page)).toBeVisible()
  // The tap leads to the login page before any request is made. The handler would have let one
  // through and counted it.
  expect(signIns).toBe(0)
})

test('who logs in on the page as a tab is signed in for the day', async ({ page }) => {
  const tabBar = { items: [{ text: '赚积分', url: '/userTaskPage' }] }
  await openApp(page, { replies: { '/promotion/diy-template/used': { property: { tabBar }, home: {} } } })
  await page.getByRole('button', { name: '第1天，签到' }).tap()
  // Without a code, the login is that of somebody new, so the calendar starts at day 1. The
  // sign-in follows from the login, with no second tap on the day.
  await logInWithWeChat(page)
  await expect(reward(page)).toContainText('+5')
  await confirm(page)
  await expect(page.getByRole('button', { name: '第1天，已签到' })).toBeVisible()
})

// The number says how many sign-in requests are refused first. With 0, the automatic one on
// opening goes through. With 1, that one is refused and the tap makes the second.
for (const [way, refusals] of [
  ['by opening the page', 0],
  ['by a tap', 1],
] as const) {
  test(`a sign-in ${way} counts although its reply is lost`, async ({ page }) => {
    const signedDays = page.getByRole('button', { name: '已签到' })
    let tries = 0
    await openApp(page, {
      preferences: ownUser(),
      address: tasksPage,
      replies: {
        '/member/sign-in/record/create': async (route: Route) => {
          // The old value of tries is compared: with one refusal, 0 < 1 refuses the first request
          // and 1 < 1 lets the second go on.
          if (tries++ < refusals) return route.fulfill({ json: { code: 1, msg: '签到维护中' } })
          // These checks run while the request is still waiting, so the page must not count the
          // day or its points before the server has decided.
          await expect(signedDays).toHaveCount(3)
          await expect(points(page)).toHaveAccessibleName(/2295$/)
          // The server carries out the sign-in, and then its reply is thrown away. The page sees a
          // failure and can reach 4 days and 2300 points only by reading the state anew.
          await route.fetch()
          await route.abort()
        },
      },
    })
    if (refusals) await page.getByRole('button', { name: '第4天，签到' }).tap()
    await expect(signedDays).toHaveCount(4)
    await expect(points(page)).toHaveAccessibleName(/2300$/)
    await expect(task(page, '每日签到').getByRole('button', { name: '领取' })).toBeVisible()
  })
}

test('a page that was left open overnight signs in for the new day', async ({ page }) => {
  const signedDays = page.getByRole('button', { name: '已签到' })
  const summary = { continuousDay: 3, todaySignIn: true }
  await setTime(page, '2037-01-31T23:59:00+08:00')
  await openApp(page, {
    preferences: ownUser(),
    address: tasksPage,
    replies: {
      '/member/sign-in/record/get-summary': summary,
      '/member/sign-in/record/create': (route: Route) =>
        route.fulfill({ json: { code: 1, msg: '今日已签到' } }),
    },
  })
  await expect(signedDays).toHaveCount(3)
  // The replies for the new day have to be in place before the clock moves, because passing
  // midnight alone sets off the requests. Nothing is tapped or reloaded here.
  await answer(page, '/member/sign-in/record/create', { point: 10 })
  await answer(page, '/member/sign-in/record/get-summary', { ...summary, continuousDay: 4 })
  await page.clock.setFixedTime('2037-02-01T00:00:01+08:00')
  await expect(reward(page)).toContainText('+10')
  await expect(signedDays).toHaveCount(4)
})

test('tasks of yesterday, which are done, are not shown today when nothing loads in the morning', async ({
  page,
}) => {
  const path = '/taokemember/brindle-user-task/page'
  const list = [{ id: 1, name: '逛逛', point: 5, type: 43, completedStatus: { status: 2 } }]
  await setTime(page, '2037-01-31T23:59:00+08:00')
  const replies = { [path]: { list }, '/member/sign-in/record/create': refuse('今日已签到') }
  await openApp(page, { preferences: ownUser(), address: tasksPage, replies })
  await expect(task(page, '逛逛')).toBeVisible()
  // The list that is on the screen came from the old reply. From here on, the request of the new
  // day gets nothing.
  await answer(page, path, noAnswer)
  await page.clock.setFixedTime('2037-02-01T00:00:01+08:00')
  await expect(page.getByText('点击重试')).toBeVisible()
  // A finished task of yesterday would look like one of today, so the row has to go even though
  // only the retry text can take its place.
  await expect(task(page, '逛逛')).toHaveCount(0)
})

test('what can not be loaded anew stays, and what the server refuses shows a message', async ({ page }) => {
  const list = [{ id: 1, name: '任务', point: 5, type: 43, completedStatus: { status: 1 } }]
  await openApp(page, {
    preferences: ownUser(),
    address: tasksPage,
    replies: {
      '/taokemember/brindle-user-task/page': { list },
      '/taokemember/brindle-user-task/create': refuse('奖励已过期'),
      '/member/sign-in/record/create': refuse('签到维护中'),
    },
  })
  await expect(page.getByRole('button', { name: '已签到' })).toHaveCount(3)
  // The sign-in on opening was not asked for by the user, so its refusal stays silent. The same
  // refusal after the tap on day 4 below does show its message.
  await expect(page.getByText('签到维护中')).toHaveCount(0)
  // From now on these three reads fail. Whatever the page tries to refresh after a refusal, the
  // task, the three signed days and the 2295 points have to stay.
  for (const path of [
    '/taokemember/brindle-user-task/page',
    '/member/sign-in/record/get-summary',
    '/tk/user/get',
  ]) {
    await answer(page, path, noAnswer)
  }
  await page.getByRole('button', { name: '领取' }).tap()
  await expect(page.getByText('奖励已过期')).toBeVisible()
  await page.getByRole('button', { name: '第5天' }).tap()
  await expect(page.getByText('连续签到5天，可获得5积分')).toBeVisible()
  await page.getByRole('button', { name: '第4天，签到' }).tap()
  await expect(page.getByText('签到维护中')).toBeVisible()
  await expect(page.getByRole('button', { name: '已签到' })).toHaveCount(3)
  await expect(page.getByRole('button', { name: '领取' })).toBeVisible()
  await expect(points(page)).toHaveAccessibleName(/2295$/)
})
