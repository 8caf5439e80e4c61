/*
 * Opens a gallery page on which a region has a button that starts a dialog and a status that tells
 * its outcome. The tests leave the dialogs in different ways and compare the status.
 */
import { ownUser } from './openApp.ts'
import { openGallery } from './openGallery.ts'
import { expect, test } from './test.ts'

test('the authorisation dialog stays open while there is nothing to buy and closes with the authorisation', async ({
  page,
}) => {
  // Runs before the page's own scripts, so the token is already stored when they first look for
  // it.
  await page.addInitScript(
    (token) => localStorage.setItem('CapacitorStorage.accessToken', token),
    ownUser().accessToken,
  )
  await openGallery(page, 'outside')
  const taobao = page.getByRole('region', { name: 'Taobao' })
  await taobao.getByRole('button').tap()
  await page.getByRole('button', { name: '不要返利，直接购买' }).tap()
  // The dialog has to survive this outcome, as the authorisation is confirmed in it next.
  await expect(taobao.getByRole('status')).toHaveText('nothing to buy')
  await page.getByRole('button', { name: '确认授权' }).tap()
  await expect(page.getByText('授权成功')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(taobao.getByRole('status')).toHaveText('true')
})

for (const way of ['the close button', 'the back key']) {
  test(`an activity popup left with ${way} counts as shown for today`, async ({ page }) => {
    await openGallery(page, 'outside')
    const popup = page.getByRole('region', { name: 'Activity popup' })
    await popup.getByRole('button').tap()
    const close = page.getByRole('button', { name: '关闭' })
    await expect(close).toBeVisible()
    // Going back in the browser stands for the back key.
    if (way === 'the back key') await page.goBack()
    else await close.tap()
    await expect(popup.getByRole('status')).toHaveText('shown today: true')
  })
}
