/*
 * Checks the red packet that the rebate badge of listed goods opens. tapBadge brings it up from a
 * list with a single item, and from there its coin opens it, which leaves a tip on the page, or it
 * is closed, which must leave none.
 */
import { openApp } from './openApp.ts'
import { expect, type Page, test } from './test.ts'

const goods = { goodsId: '1', platform: 'tb', title: '保温杯', endPrice: 59, feePlatform: 2.5 }
const packet = (page: Page) => page.getByRole('dialog', { name: /发出的红包/ })
const coin = (page: Page) => page.getByRole('button', { name: '拆红包' })
const tip = (page: Page) => page.getByText('下单后，可在订单中心拆开红包！')

async function tapBadge(page: Page) {
  await openApp(page, { address: '/listTb', replies: { '/tao/goods/list': { list: [goods], total: 1 } } })
  await page.getByRole('button', { name: '约返￥2.50', exact: true }).tap()
  await expect(packet(page)).toContainText('￥2.50')
}

// A second tap lands while the first may still be at work, and must neither break the opening nor
// leave the list.
for (const taps of [1, 2]) {
  test(`the rebate of goods shows as a red packet that ${taps} taps open`, async ({ page }) => {
    await tapBadge(page)
    for (let tap = 0; tap < taps; tap++) await coin(page).tap()
    await expect(packet(page)).toBeHidden()
    await expect(tip(page)).toBeVisible()
    await expect(page).toHaveURL(/listTb$/)
  })
}

for (const isSpinning of [false, true]) {
  for (const way of ['a tap on the paper', 'the back key']) {
    test(`a red packet closes with ${way}${isSpinning ? ' while its coin spins' : ''}`, async ({ page }) => {
      // The clock is replaced before the app loads, so that its timers obey runFor.
      await page.clock.install()
      await tapBadge(page)
      if (isSpinning) await coin(page).tap()
      if (way === 'the back key') await page.goBack()
      else await page.touchscreen.tap(187, 400)
      await expect(packet(page)).toBeHidden()
      // Five seconds pass at once, so a spin that went on after closing would show its tip here.
      await page.clock.runFor(5000)
      await expect(tip(page)).toBeHidden()
    })
  }
}
