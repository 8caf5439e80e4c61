import { expect, test } from '@playwright/test'
import { buildForPhone, openPhone } from './androidPhone.ts'

test.describe.configure({ mode: 'default' })
test.beforeAll(buildForPhone)

test('the phone reaches a server that allows no other origins', async ({ page }) => {
  const Clipboard = { read: () => ({ value: '羽绒服', type: 'text/plain' }), write: () => ({}) }
  await openPhone(page, { Clipboard })
  await expect(page.getByRole('dialog')).toContainText('已为您找到')
  await expect(page.getByText('淘宝', { exact: true })).toBeVisible()
})

test('long numbers keep their digits in the reply to a request with a body', async ({ page }) => {
  const reply =
    '{"status":200,"headers":{"Content-Type":"application/json"},"data":{"orderId":6918217245379453893}}'
  await openPhone(page, { CapacitorHttp: { request: () => reply } })
  const text = await page.evaluate(async () => {
    const request = new XMLHttpRequest()
    request.open('POST', 'https://shop.example/order')
    request.send('{}')
    await new Promise((resolve) => request.addEventListener('load', resolve))
    return request.responseText
  })
  expect(text).toBe('{"orderId":"6918217245379453893"}')
})
