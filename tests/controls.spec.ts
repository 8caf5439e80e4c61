/*
 * Tries the controls on the gallery page, which is opened anew for every test. Each control stands
 * in a named section, and looking only within it keeps equal labels in other sections out of the
 * way. Loads, chosen banners and submitted amounts are read from the section's `status` element.
 */
import { openGallery } from './openGallery.ts'
import { swipe } from './swipe.ts'
import { expect, type Page, test } from './test.ts'

/**
 * `exact` is needed because `Tab pages` is also the beginning of `Tab pages with badges`.
 */
const section = (page: Page, title: string) => page.getByRole('region', { name: title, exact: true })

test.beforeEach(({ page }) => openGallery(page, 'controls'))

test('pages follow a swipe and a tapped tab, and open only when they come into sight', async ({ page }) => {
  const view = section(page, 'Tab pages')
  const selected = view.getByRole('tab', { selected: true })
  await expect(view.getByText('精选的商品')).toBeInViewport()

  await swipe(page, view.getByText('精选的商品'), -200)
  await expect(selected).toHaveText('女装')
  await expect(view.getByText('女装的商品')).toBeInViewport({ ratio: 1 })

  await view.getByRole('tab', { name: '母婴' }).tap()
  await expect(selected).toHaveText('母婴')
  await expect(view.getByText('母婴的商品')).toBeInViewport({ ratio: 1 })
  // A page that was not shown is not drawn, while one that was shown stays attached after it is
  // left.
  await expect(view.getByText('食品的商品')).not.toBeAttached()
  await expect(view.getByText('精选的商品')).toBeAttached()
})

test('tab pages can start on a later tab', async ({ page }) => {
  const view = section(page, 'Tab pages with badges')
  await expect(view.getByText('自购的商品')).toBeInViewport({ ratio: 1 })
  await expect(view.getByText('全部的商品')).not.toBeAttached()
})

test('a number counts up from 0, and later from its old value', async ({ page }) => {
  await page.clock.install({ time: 0 })
  await page.clock.pauseAt(1000)
  // The gallery was opened before the clock was replaced. Loading it again makes the count start
  // under the paused clock, where it stays at 0 until time is run.
  await page.reload()
  const number = section(page, 'Numbers').getByRole('button')
  await expect(number).toHaveText('￥0.00')
  await page.clock.runFor(1250)
  await expect(number).toHaveText('￥88.50')

  await number.click()
  // Just after the click no time has passed, so the old value must still stand; a count starting
  // from 0 again would show here.
  await expect(number).toHaveText('￥88.50')
  await page.clock.runFor(1250)
  await expect(number).toHaveText('￥300.00')
})

test.describe('with motion', () => {
  // The beat is an animation, so motion has to be allowed for these tests.
  test.use({ contextOptions: { reducedMotion: 'no-preference' } })

  test('a disabled button neither beats nor takes a tap', async ({ page }) => {
    const view = section(page, 'Form')
    const button = view.getByRole('button', { name: '立即提现' })
    // The animation runs on the element around the button, not on the button itself.
    const beats = () => button.evaluate((element) => element.parentElement?.getAnimations().length)
    // `force` skips the wait for an enabled button, which would otherwise never end here.
    await button.tap({ force: true })
    await expect(view.getByRole('status')).toBeEmpty()
    expect(await beats()).toBe(0)

    await view.getByPlaceholder('提现金额').fill('20')
    expect(await beats()).toBe(1)
    await button.tap()
    await expect(view.getByRole('status')).toHaveText('20')
  })
})

test('a tap on a banner reports the one in sight', async ({ page }) => {
  const view = section(page, 'Banners')
  // The next banner has to be in the page before the swipe can bring it into sight.
  await expect(view.getByRole('button', { name: '会场 2' })).toBeAttached()
  await swipe(page, view.getByRole('button', { name: '会场 1' }), -200)
  await view.getByRole('button', { name: '会场 2' }).tap()
  await expect(view.getByRole('status')).toHaveText('会场 2')
})

test('a tab page loads once each time it is shown, though the load redraws it', async ({ page }) => {
  const view = section(page, 'Reload when shown')
  await expect(view.getByRole('status')).toHaveText('1')
  await view.getByRole('button', { name: '离开' }).tap()
  await view.getByRole('button', { name: '返回' }).tap()
  await expect(view.getByRole('button', { name: '离开' })).toBeVisible()
  // Leaving and returning adds exactly one load to the first. If the redraw caused by a load
  // counted as being shown, the number would climb further.
  await expect(view.getByRole('status')).toHaveText('2')
})
