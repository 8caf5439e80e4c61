/*
 * Checks on the wallet page that, with letters enlarged by a setting of 130, a long balance and a
 * long count of points do not run into what stands beside them, by comparing their boxes.
 */
import { enlargeLetters } from './enlargeLetters.ts'
import { openApp, ownUser } from './openApp.ts'
import { expect, test } from './test.ts'

test('with large letters long amounts stay in their place, and what stands beside them too', async ({
  page,
}) => {
  await enlargeLetters(page, 130)
  await openApp(page, {
    address: '/mallWalletPage',
    preferences: ownUser(),
    replies: { '/pay/wallet/get': { balance: 12345678, point: 1234567890 } },
  })
  const boxOf = async (text: string) => {
    const box = await page.getByText(text, { exact: true }).boundingBox()
    if (!box) throw new Error(`No ${text}`)
    return { ...box, right: box.x + box.width }
  }
  // The balance is given in hundredths: 12345678 is shown as 123456.78.
  await expect(page.getByText('¥123456.78')).toBeVisible()
  const eye = await page.getByRole('button', { name: '隐藏金额', exact: true }).boundingBox()
  const points = await boxOf('1234567890')
  // A missing eye button would count as 0 here, and the check would fail instead of passing
  // unnoticed.
  expect((await boxOf('¥123456.78')).right).toBeLessThanOrEqual(eye?.x ?? 0)
  expect(points.x).toBeGreaterThanOrEqual((eye?.x ?? 0) + (eye?.width ?? 0))
  expect(points.right).toBeLessThanOrEqual((await boxOf('充值记录')).x)
})
