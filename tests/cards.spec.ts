/*
 * Opens the gallery of cards, waits until its last section is attached, then checks each section's
 * text and card heights, and the addresses asked for on the way.
 */
import { openGallery } from './openGallery.ts'
import { expect, test } from './test.ts'

test('every goods card draws whatever the server sends, and shows none of its gaps', async ({ page }) => {
  const requested: string[] = []
  // Listens before the gallery opens, so that the list also holds the requests of the first load.
  page.on('request', (request) => requested.push(request.url()))
  await openGallery(page, 'cards')

  const sections = page.getByRole('region', { name: 'Item type' })
  await expect(sections.last()).toBeAttached()
  for (const section of await sections.all()) {
    await expect(section).not.toContainText(/null|undefined|NaN|object/)
    const heights = await section
      .locator('> div > div')
      .evaluateAll((cards) => cards.map((card) => card.clientHeight))
    expect(Math.min(...heights)).toBeGreaterThan(30)
  }
  expect(requested.filter((url) => /null|undefined/.test(url))).toEqual([])
})
