import { expect, test } from '@playwright/test'
import { openGallery } from './openGallery.ts'

test('a picture without an address sends no request, one that fails shows a mark', async ({ page }) => {
  const requested: string[] = []
  page.on('request', (request) => requested.push(new URL(request.url()).pathname))
  await openGallery(page, 'pictures')

  const pictures = page.getByRole('region', { name: 'Pictures' }).locator('.network-image')
  const states = ['loaded', 'loaded', 'failed', 'missing']
  for (const [index, state] of states.entries()) {
    await expect(pictures.nth(index)).toHaveAttribute('data-state', state)
    await expect(pictures.nth(index)).toHaveCSS('width', '76px')
  }
  expect(requested.filter((path) => path.includes('null'))).toEqual([])
})

test('a tap reaches the innermost of two tap areas, also from the keyboard', async ({ page }) => {
  await openGallery(page, 'styles')
  const [outer, inner] = ['外层', '内层'].map((name) => page.getByRole('button', { name, exact: true }))
  const message = page.getByRole('status')
  await inner?.tap()
  await expect(message).toHaveText('内层')
  await outer?.tap({ position: { x: 5, y: 5 } })
  await expect(message).toHaveText('外层')
  await inner?.press('Enter')
  await expect(message).toHaveText('内层')
})
