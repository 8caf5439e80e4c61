import { pageOf } from './locators.ts'
import { answer, openAddress, openApp, reconnect } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type Route, test } from './test.ts'

const silence = () => {}
const templatePath = '/promotion/diy-template/used'

/** A template that differs from the sandbox's in the name of its first tab. */
const template = {
  property: { tabBar: { style: { tabStyle: '7' }, items: [{ url: '/mePage', text: '缓存页' }, {}] } },
}

test('the ring over the start picture counts one second, and a tap skips it', { tag: '@old' }, async ({
  page,
}) => {
  const ring = page.getByRole('button', { name: '跳过' })
  const indexPage = pageOf(page, '/index')
  await page.clock.install()
  await page.clock.pauseAt(Date.now() + 60_000)
  await openApp(page, { ring: 'counts' })
  await expect(ring).toHaveText('1s')
  await page.clock.runFor(500)
  await expect(ring).toHaveText('0s')
  await expect(indexPage).toHaveCount(0)
  await page.clock.runFor(500)
  await expect(indexPage).toBeVisible()
  await page.reload()
  await ring.tap()
  await expect(indexPage).toBeVisible()
})

const keptTemplate = { agree: 'true', mainTemplate: JSON.stringify(template) }

test('with a kept template the ring is there before the application, and a tap on it is not lost', async ({
  page,
}) => {
  let load = () => {}
  const loaded = new Promise<void>((resolve) => (load = resolve))
  await page.route('**/assets/firstTab-*.js', async (route) => {
    await loaded
    await route.continue()
  })
  await page.clock.install()
  await page.clock.pauseAt(Date.now() + 60_000)
  await openApp(page, { preferences: keptTemplate, ring: 'counts' })
  await page.getByRole('button', { name: '跳过' }).tap()
  load()
  await expect(page.getByText('缓存页')).toBeVisible()
})

test('the first page is made ready behind the start picture while the ring counts', async ({ page }) => {
  const startPicture = page.locator('#start-picture')
  await page.clock.install()
  await page.clock.pauseAt(Date.now() + 60_000)
  await openApp(page, { preferences: keptTemplate, ring: 'counts' })
  await expect(page.getByText('缓存页')).toBeVisible()
  await expect(page.getByRole('button', { name: '跳过' })).toBeVisible()
  await expect(startPicture).toBeVisible()
  await page.clock.runFor(1000)
  await expect(startPicture).toHaveCount(0)
})

for (const [server, reply] of Object.entries({ 'is down': noAnswer, 'never answers': silence })) {
  test(`the template that the phone has kept opens at once while the server ${server}`, async ({ page }) => {
    await page.route('**/app-api/**', reply)
    await openApp(page, { preferences: keptTemplate })
    await expect(page.getByText('缓存页')).toBeVisible({ timeout: 4000 })
    await page.reload()
    await expect(page.getByText('缓存页')).toBeVisible({ timeout: 4000 })
  })
}

test('an empty answer is one: what the phone has kept stays, and the server is not asked again', async ({
  page,
}) => {
  const asked: string[] = []
  const empty = { [templatePath]: null, '/app/common': [] }
  page.on('request', (request) => asked.push(new URL(request.url()).pathname.replace('/app-api', '')))
  const replies = Object.keys(empty).map((path) => page.waitForResponse(`**${path}*`))
  await page.clock.install()
  await openApp(page, { preferences: keptTemplate, replies: empty })
  await expect(page.getByText('缓存页')).toBeVisible()
  for (const reply of replies) await (await reply).finished()
  await page.clock.runFor(30_000)
  expect(asked.filter((path) => path in empty).sort()).toEqual(Object.keys(empty).sort())
})

const withoutTabs = { home: { page: {} } }
const leadingNowhere = {
  ...withoutTabs,
  property: { tabBar: { items: [{ url: '/pageToCome', text: '新页' }] } },
}

for (const [kind, useless] of Object.entries({ withoutTabs, leadingNowhere })) {
  test(`a template ${kind} leaves the one that the phone has kept`, async ({ page }) => {
    const refreshed = page.waitForResponse((response) => response.url().includes(templatePath))
    await openApp(page, { preferences: keptTemplate, replies: { [templatePath]: useless } })
    await refreshed
    await expect(page.getByText('缓存页')).toBeVisible()
    await page.reload()
    await expect(page.getByText('缓存页')).toBeVisible()
  })
}

test('a start that a server at fault has stopped goes on when the user comes back', async ({ page }) => {
  await openApp(page, { replies: { [templatePath]: (route: Route) => route.fulfill({ status: 500 }) } })
  await expect(pageOf(page, '/index').getByText('点击重试')).toBeVisible()
  await answer(page, templatePath, template)
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(page.getByText('缓存页')).toBeVisible()
})

for (const [what, reply] of Object.entries({ 'no template': noAnswer, 'one without tabs': withoutTabs })) {
  test(`a first start that gets ${what} asks the server again by itself`, async ({ page }) => {
    await page.clock.install()
    await openApp(page, { replies: { [templatePath]: reply } })
    await expect(pageOf(page, '/index').getByText('点击重试')).toBeVisible()
    await answer(page, templatePath, template)
    await page.clock.runFor(5000)
    await expect(page.getByText('缓存页')).toBeVisible()
  })
}

test('a first start whose template comes before its configuration asks on for that', async ({ page }) => {
  await page.clock.install()
  await openApp(page, { replies: { [templatePath]: noAnswer, '/app/common': noAnswer } })
  await expect(pageOf(page, '/index').getByText('点击重试')).toBeVisible()
  await answer(page, templatePath, template)
  await page.clock.runFor(5000)
  await expect(page.getByText('缓存页')).toBeVisible()
  await answer(page, '/app/common', { weixinOpenAppId: 'wx7' })
  const isRegistered = page.waitForEvent('console', (message) => message.text().includes('registerApp'))
  await page.clock.runFor(10_000)
  await isRegistered
})

test('an address that is typed while the application starts opens on top of the index page', async ({
  page,
}) => {
  await openApp(page, { preferences: {} })
  await expect(page.getByRole('dialog')).toBeVisible()
  await openAddress(page, '/listJd')
  await page.getByRole('button', { name: '同意', exact: true }).tap()
  await expect(pageOf(page, '/listJd')).toBeVisible()
  await expect(pageOf(page, '/index')).toHaveCount(1)
  await expect(pageOf(page, '/')).toHaveCount(0)
})

test('a start with a kept template gets its configuration when the network returns', async ({ page }) => {
  const registered: unknown[] = []
  page.on('console', async (message) => {
    if (message.text().includes('registerApp')) registered.push(await message.args()[1]?.jsonValue())
  })
  await openApp(page, {
    preferences: keptTemplate,
    replies: { '/app/common': noAnswer, [templatePath]: template },
  })
  await expect(page.getByText('缓存页')).toBeVisible()
  await answer(page, '/app/common', { weixinOpenAppId: 'wx7' })
  await expect(async () => {
    // A browser may still be loading what listens for the connection.
    await reconnect(page)
    await expect.poll(() => registered, { timeout: 1000 }).toMatchObject([{ appId: 'wx7' }])
  }).toPass()
})

for (const who of ['a known user', 'a new user']) {
  test(`a start without a template goes on when the network returns, for ${who}`, async ({ page }) => {
    const isNew = who === 'a new user'
    await openApp(page, {
      preferences: isNew ? {} : { agree: 'true' },
      replies: { [templatePath]: noAnswer },
    })
    if (isNew) await page.getByRole('button', { name: '同意', exact: true }).tap()
    await expect(pageOf(page, '/index').getByText('买好货 更省钱')).toBeVisible()
    await answer(page, templatePath, template)
    await reconnect(page)
    await expect(page.getByText('缓存页')).toBeVisible()
  })
}

test('the question for consent stands while the network returns and the start runs again', async ({
  page,
}) => {
  await openApp(page, { preferences: {}, replies: { [templatePath]: noAnswer } })
  await expect(page.getByText('感谢您对[Vantrel]的信任')).toBeVisible()
  await answer(page, templatePath, template)
  const loaded = page.waitForResponse((response) => response.url().includes(templatePath))
  await reconnect(page)
  await loaded
  await page.getByRole('button', { name: '同意', exact: true }).tap()
  await expect(page.getByText('缓存页')).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})
