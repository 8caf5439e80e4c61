/*
 * Binds bank cards on the two forms of the add page and on the verification page, then checks that
 * a new card is selected on the page that needed it. Tests that bind a card take a phone number
 * from `newMobile` and look up the code sent to that number, so both must use the same value.
 * Loops over addresses run the same steps where pages differ only in path, body or labels. Two
 * tests hold a reply back to see what a late answer does to the form.
 */
import { openPages, pageOf } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { heldReply } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'
import { codeSentTo, newMobile } from './watchPuzzles.ts'

const open = (page: Page, address: string) => openApp(page, { preferences: ownUser(), address })

const number = (page: Page) => page.getByRole('textbox', { name: '请输入本人的卡号' })
const submit = (page: Page) => page.getByRole('button', { name: '提 交' })

// Both addresses show the same form but post to different paths. `kind` is the part of the body
// that differs, merged into the card and phone number below.
for (const { address, path, kind } of [
  { address: '/addCard', path: '/pay/bank/bind', kind: { payType: 4 } },
  {
    address: '/addCard?bindBankType=cash_page',
    path: '/tk/user/widthdraw/bank/bind',
    kind: { bankId: null },
  },
]) {
  test(`a card is bound through ${path} once the code of the bank is right`, async ({ page }) => {
    const phone = newMobile()
    await open(page, address)
    // Started before the first submission, this also guards the invalid attempt: had the shortened
    // phone number been sent, `asked` would hold that request and the comparison of the body would
    // fail.
    const asked = page.waitForRequest((request) => request.url().endsWith(path))
    await number(page).pressSequentially('6228480012345678')
    // The field shows groups of four digits, while the request carries the number without spaces.
    await expect(number(page)).toHaveValue('6228 4800 1234 5678')
    await expect(page.getByText('中国农业银行')).toBeVisible()
    await page.getByRole('textbox', { name: '手机号' }).fill(phone.slice(0, -1))
    await submit(page).tap()
    await expect(page.getByText('手机号不正确')).toBeVisible()
    await page.getByRole('textbox', { name: '手机号' }).fill(phone)
    await submit(page).tap()
    expect((await asked).postDataJSON()).toEqual({ bankNo: '6228480012345678', phone, ...kind })

    const code = page.getByRole('textbox', { name: '验证码' })
    await expect(code).toBeFocused()
    const right = await codeSentTo(page, phone)
    // Picks a code that is certain to be wrong: '000000', or '000001' should the right one happen
    // to be '000000'. Filling the field is enough, no button is tapped afterwards.
    await code.fill(right === '000000' ? '000001' : '000000')
    await expect(page.getByText('验证码不正确')).toBeVisible()
    await code.fill(right)
    await expect(page.getByText('绑定成功')).toBeVisible()
    await expect(pageOf(page, '/addCard')).toHaveCount(0)
  })
}

test('only the number that stands there counts, and only a debit card', async ({ page }) => {
  await open(page, '/addCard')
  // Does nothing until the lookup of the first number arrives and puts its own resolver here.
  let release = () => {}
  await answer(page, '/pay/bank/info', async (route: Route) => {
    // Only the lookup of this number waits; those of other numbers go straight through.
    if (route.request().url().endsWith('6217000010012345'))
      await new Promise<void>((resolve) => {
        release = resolve
      })
    await route.fallback()
  })
  await number(page).fill('6217000010012345')
  // The number is changed while its lookup is still held, so the answer that comes later belongs
  // to a number no longer in the field.
  await number(page).press('Backspace')
  await number(page).fill('6225000010012345')
  await expect(page.getByText('该卡暂时不支持')).toBeVisible()
  // The late answer arrives after the card in the field has been turned down, and must not enable
  // the button for it.
  release()
  await expect(submit(page)).toBeDisabled()
  await number(page).fill('6214000010012345')
  await expect(page.getByText('招商银行')).toBeVisible()
  await expect(submit(page)).toBeEnabled()
  // Removing one digit of an accepted number makes the earlier result void, so the button is
  // disabled again.
  await number(page).press('Backspace')
  await expect(submit(page)).toBeDisabled()
})

test('a verified card closes its own page, and an empty number is never sent', async ({ page }) => {
  await open(page, '/verifyaddCard')
  const confirm = page.getByRole('button', { name: '确 定' })
  await confirm.tap()
  await expect(page.getByText('银行卡号不能为空')).toBeVisible()
  await page.getByRole('textbox', { name: '卡号', exact: true }).fill('6217000010012345678')
  const phone = newMobile()
  await page.getByRole('textbox', { name: '手机号码' }).fill(phone)
  await confirm.tap()
  await page.getByRole('textbox', { name: '验证码' }).fill(await codeSentTo(page, phone))
  await expect(page.getByText('绑定成功')).toBeVisible()
  // One page is left open, so the verification page has gone and the one beneath it remains.
  await expect(openPages(page)).toHaveCount(1)
})

for (const address of ['/addCard', '/verifyaddCard']) {
  test(`the phone number of a user who is known only late stands in the field until they change it: ${address}`, async ({
    page,
  }) => {
    const user = { id: 7, mobile: '13800138000' }
    // The user's data is held back so that the empty field can be seen first and the number
    // arrives while the form is already in use.
    const { release, reply } = heldReply((route) => route.fulfill({ json: { code: 0, data: user } }))
    await openApp(page, { preferences: ownUser(), address, replies: { '/tk/user/get': reply } })
    await page.getByRole('textbox', { name: '卡号' }).first().fill('6228480012345678')
    const phone = page.getByRole('textbox', { name: '手机号' })
    await expect(phone).toHaveValue('')
    release()
    // The eleven digits 13800138000 appear grouped as 3, 4 and 4.
    await expect(phone).toHaveValue('138 0013 8000')
    // Clearing the field counts as a change by the user, so the known number must not fill it
    // again.
    await phone.fill('')
    await expect(phone).toHaveValue('')
  })
}

// `cards` names the button that leads to the cards and `chosen` the radio button expected
// afterwards. '银行卡到账' does not tell which card is meant, so the test also looks for the last
// digits, 0001.
for (const { address, cards, chosen } of [
  { address: '/cashPage', cards: /中国建设银行/, chosen: '银行卡到账' },
  { address: '/cashierPage?rechargeId=all-2&platform=tb&price=9900', cards: /换卡支付/, chosen: /尾号0001/ },
]) {
  test(`a card that was just added is the one chosen: ${address}`, async ({ page }) => {
    const phone = newMobile()
    await open(page, address)
    await page.getByRole('button', { name: cards }).tap()
    await page.getByRole('button', { name: '添加新的银行卡' }).tap()
    await number(page).fill('6228480012340001')
    await page.getByRole('textbox', { name: '手机号' }).fill(phone)
    await submit(page).tap()
    await page.getByRole('textbox', { name: '验证码' }).fill(await codeSentTo(page, phone))
    await expect(page.getByRole('radio', { name: chosen })).toBeChecked()
    await expect(page.getByText('中国农业银行(尾号0001)')).toBeVisible()
  })
}
