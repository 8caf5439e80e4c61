/*
 * Plays both sides of a collection: a customer's order is fetched from the sandbox with its code,
 * and a member of staff types that code in the app. `orderToCollect` supplies the order and can
 * show afterwards whether it is still waiting. The tests cover the handing over, replies that come
 * after the code has changed, and users who are no staff.
 */
import { askAs, newUser, openApp, ownUser } from './openApp.ts'
import { heldReply } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

/** The order that a customer of the sandbox can collect. */
async function orderToCollect(page: Page, customer = ownUser()) {
  const { list } = await askAs(page, customer, '/trade/order/page?status=10')
  // Gives undefined when no order carries a code, which the first test uses as proof that the
  // order has been collected.
  return list.find(({ pickUpVerifyCode }: { pickUpVerifyCode?: string }) => pickUpVerifyCode)
}

const staff = { agree: 'true', accessToken: 'demo' }
const address = '/mallPickUpVerifyPage'
const codeField = (page: Page) => page.getByPlaceholder('请输入核销码')
const lookUp = (page: Page) => page.getByRole('button', { name: '查询核销' })

test('a code that is typed leads to its order, which is handed over once', async ({ page }) => {
  // Kept in a variable because the order is looked for again at the end, and that must be done for
  // the same customer.
  const customer = ownUser()
  const { pickUpVerifyCode: code, no } = await orderToCollect(page, customer)
  // Collects from before the app opens, so that the last check can show that the code has not been
  // written to the console at any step.
  const logged: string[] = []
  page.on('console', (message) => logged.push(message.text()))
  await openApp(page, { preferences: staff, address })
  await codeField(page).fill('  ')
  await lookUp(page).tap()
  await expect(page.getByText('请输入核销码')).toBeVisible()
  await codeField(page).fill('123')
  await lookUp(page).tap()
  await expect(page.getByText('核销码无效')).toBeVisible()

  // Blanks around the code must not matter, and the Enter key has to do the same as the button.
  await codeField(page).fill(` ${code} `)
  await codeField(page).press('Enter')
  await expect(page.getByText(no)).toBeVisible()
  await expect(page.getByText('核销码无效')).toHaveCount(0)
  await expect(page.getByText('南风生活馆·西湖文三路店')).toBeVisible()
  await expect(page.getByText('1 件')).toBeVisible()
  const confirm = page.getByRole('button', { name: '确认核销' })
  // The first confirmation is cancelled and must leave the order open, or the second tap would
  // find no button.
  await confirm.tap()
  await page.getByText('取消', { exact: true }).tap()
  await confirm.tap()
  await page.getByText('确定', { exact: true }).tap()
  await expect(page.getByText('核销成功')).toBeVisible()
  await expect(codeField(page)).toHaveValue('')
  await expect(page.getByText(no)).toHaveCount(0)

  // The same code again: once handed over, the order can not be found a second time.
  await codeField(page).fill(code)
  await lookUp(page).tap()
  await expect(page.getByText('核销码无效')).toBeVisible()
  expect(await orderToCollect(page, customer)).toBeUndefined()
  expect(logged.filter((line) => line.includes(code))).toEqual([])
})

test('the order of one customer never stands under the code of the next', async ({ page }) => {
  const { pickUpVerifyCode: code, no } = await orderToCollect(page)
  const late = heldReply((route) => route.continue())
  await openApp(page, {
    preferences: staff,
    address,
    replies: { '/trade/order/pick-up-verify': late.reply },
  })
  const hasCome = page.waitForResponse('**/pick-up-verify?*')
  await codeField(page).fill(code)
  await lookUp(page).tap()
  // The field changes while the reply for the first code is still held back. When that reply
  // comes, it belongs to a code that is no longer there.
  await codeField(page).fill('123')
  late.release()
  await (await hasCome).finished()
  await lookUp(page).tap()
  await expect(page.getByText('核销码无效')).toBeVisible()
  await expect(page.getByText(no)).toHaveCount(0)

  await codeField(page).fill(code)
  // Typing alone takes the old message away, before any new look-up; the last lines check the same
  // for an order on show.
  await expect(page.getByText('核销码无效')).toHaveCount(0)
  await lookUp(page).tap()
  await expect(page.getByText(no)).toBeVisible()
  await codeField(page).fill('123')
  await expect(page.getByText(no)).toHaveCount(0)
})

test('only those who work at a shop hand orders over, and a refusal leaves the order in sight', async ({
  page,
}) => {
  const { pickUpVerifyCode: code } = await orderToCollect(page)
  await openApp(page, { preferences: await newUser(page), address })
  await codeField(page).fill(code)
  await lookUp(page).tap()
  await expect(page.getByText('您不是门店核销员')).toBeVisible()

  // The look-up now succeeds even for this user, so the refusal has to come from the handing over.
  // Two empty items are enough for a count of 2.
  await page.route('**/pick-up-verify*', (route: Route) =>
    route.fulfill({ json: { code: 0, data: { id: 5, no: 'o5', items: [{}, {}] } } }),
  )
  await lookUp(page).tap()
  await expect(page.getByText('2 件')).toBeVisible()
  // Compares the number and order of the rows as well, so a row for the shop, of which the reply
  // says nothing, would fail.
  await expect(page.locator('dt')).toHaveText(['订单编号', '收货人', '手机号', '商品数量'])
  await page.getByRole('button', { name: '确认核销' }).tap()
  await page.getByText('确定', { exact: true }).tap()
  await expect(page.getByText('核销失败：您不是门店核销员')).toBeVisible()
  await expect(page.getByText('2 件')).toBeVisible()
})
