/*
 * Drives the address pages in a browser: the form with its wheels for the area, the list with its
 * swiped rows, and both under a server that refuses. Each test opens the application at the
 * address it needs, acts as a finger would and reads the result from the page. `turnTo` sets a
 * wheel through its button, whereas the test of the wheel itself drags it.
 */
import { pageOf } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { comeToRest, drag, swipe } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

const list = (page: Page) => pageOf(page, '/addressList')
const wheel = (page: Page, label: string) => page.getByRole('group', { name: label })

async function turnTo(page: Page, label: string, name: string) {
  const wanted = wheel(page, label).getByRole('button', { name, exact: true })
  // A click from within the page needs no visible target, so names outside the visible part of the
  // wheel can be chosen too.
  await wanted.evaluate((button) => (button as HTMLElement).click())
  // The next wheel depends on this choice, so it has to be taken before the test goes on.
  await expect(wanted).toHaveAttribute('aria-pressed', 'true')
}

test('a new address goes to the city that was chosen last, and stays in the form until the server takes it', async ({
  page,
}) => {
  await openApp(page, { preferences: ownUser(), address: '/settings' })
  await page.getByText('地址管理').tap()
  await page.getByText('新建收货地址').tap()
  await page.getByLabel('收货人').fill(' 周小北 ')
  // Seven digits are too few, yet the first save complains about the area: that is checked before
  // the number.
  await page.getByLabel('手机号码').fill('1380013')
  await page.getByLabel('详细地址').fill('鸿福路 8 号')
  await page.getByText('保存').tap()
  await expect(page.getByText('请选择所在地区')).toBeVisible()

  const area = page.getByRole('button', { name: '所在地区' })
  await area.tap()
  await turnTo(page, '省份', '上海市')
  // The city wheel is left alone here. Province and city share a name, which appears once in the
  // result.
  await turnTo(page, '区县', '徐汇区')
  await page.getByText('确定').tap()
  await expect(area).toHaveText('上海市徐汇区')
  await area.tap()
  await turnTo(page, '省份', '广东省')
  await turnTo(page, '城市', '东莞市')
  // This city has no districts. The 徐汇区 chosen before must vanish from the wheel and from the text
  // of the button.
  await expect(wheel(page, '区县').getByRole('button')).toHaveCount(0)
  await page.getByText('确定').tap()
  await expect(area).toHaveText('广东省东莞市')

  await page.getByText('保存').tap()
  await expect(page.getByText('手机号格式不正确')).toBeVisible()
  // A refused save must not cost the user what has been typed.
  await expect(page.getByLabel('详细地址')).toHaveValue('鸿福路 8 号')
  await page.getByLabel('手机号码').fill('13800138111')
  await page.getByText('保存').tap()
  await expect(list(page).getByText('周小北')).toBeVisible()
  await expect(list(page).getByText('广东省东莞市 鸿福路 8 号')).toBeVisible()
})

test('a wheel follows the finger and leaves the sheet open; what stands in the middle is taken', async ({
  page,
}) => {
  await openApp(page, { preferences: ownUser(), address: '/createAddress' })
  await page.getByText('所在地区', { exact: true }).tap()
  const provinces = wheel(page, '省份')
  // The box is measured once, so a sheet still on its way up would make the coordinates below
  // wrong.
  await comeToRest(page, provinces)
  const box = await provinces.boundingBox()
  if (!box) throw new Error('No wheel')
  const x = box.x + box.width / 2
  await drag(page, [x, box.y + 180], [x, box.y + 40])
  // The finger goes 140 pixels up and now 30 down. The way down must turn the wheel and not pull
  // the sheet shut.
  await drag(page, [x, box.y + 40], [x, box.y + 70])
  const chosen = provinces.locator('[aria-pressed=true]')
  await expect(chosen).not.toHaveText('北京市')
  const names = await page.locator('[aria-pressed=true]').allTextContents()
  await page.getByText('确定').tap()
  // The set drops a repeated name: 上海市, 上海市, 徐汇区 reads 上海市徐汇区.
  await expect(page.getByRole('button', { name: '所在地区' })).toHaveText([...new Set(names)].join(''))
})

test('an address is changed, made the default and deleted, and a tap hands it over', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/addressList' })
  const card = (name: string) => list(page).locator('[data-list-items] button', { hasText: name })
  // The card is the button with the address; the row around it also holds the buttons that a swipe
  // uncovers.
  const row = (name: string) => list(page).locator('.snap-x', { hasText: name })

  await row('林建国').getByRole('button', { name: '编辑' }).tap()
  await expect(page.getByText('编辑收货地址')).toBeVisible()
  await page.getByLabel('收货人').fill('林建军')
  await page.getByText('保存').tap()
  await expect(card('林建军')).toContainText('广东省东莞市')

  await swipe(page, card('林建军'), -180)
  await row('林建军').getByRole('button', { name: '设为默认' }).tap()
  await expect(card('林建军')).toContainText('默认')
  // There is one default at a time: the new one takes the mark from the old.
  await expect(card('林晓南')).not.toContainText('默认')

  await swipe(page, card('林晓南'), -180)
  await row('林晓南').getByRole('button', { name: '删除' }).tap()
  await expect(card('林晓南')).toHaveCount(0)
  // The cards move up after the deletion, and a tap during that could miss.
  await comeToRest(page, card('林建军'))
  await card('林建军').tap()
  await expect(list(page)).toHaveCount(0)
})

test('what the server refuses has not happened, and a list that does not come is not an empty one', async ({
  page,
}) => {
  // Read at each request, so the test can let the list fail and recover without opening the
  // application again.
  let isBusy = true
  const refuse = (route: Route) => route.fulfill({ json: { code: 500, msg: '系统繁忙' } })
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallAddressListPage',
    replies: {
      '/member/address/list': (route: Route) => (isBusy ? refuse(route) : route.fallback()),
      '/member/address/delete': refuse,
    },
  })
  await expect(page.getByText('系统繁忙')).toBeVisible()
  await expect(page.getByText('暂无收货地址')).toHaveCount(0)
  isBusy = false
  await page.getByText('点击重试').tap()
  await page.getByRole('button', { name: '删除' }).first().tap()
  await page.getByText('确定', { exact: true }).tap()
  await expect(page.getByText('系统繁忙')).toBeVisible()
  // The refused deletion leaves the entry in the list.
  await expect(page.getByText('林晓南')).toBeVisible()

  // Deleted for certain: it goes from sight even when the new list does not come.
  await answer(page, '/member/address/delete', true)
  await page.getByRole('button', { name: '编辑' }).first().tap()
  await page.getByText('删除地址').tap()
  // Set after the list has loaded, so that the deletion succeeds and just the reload behind it
  // fails.
  isBusy = true
  await page.getByText('确定', { exact: true }).tap()
  await expect(page.getByText('删除成功')).toBeVisible()
  await expect(page.getByText('林晓南')).toHaveCount(0)
  await expect(page.getByText('点击重试')).toBeVisible()
})
