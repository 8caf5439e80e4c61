/*
 * Uploads a photo that carries camera data and fetches the stored file to see what is left of
 * them. `takePhoto` makes a JPEG in the browser and inserts `cameraData`; `look` reduces a picture
 * to its size and two brightnesses. The photo is measured before and after the upload, so both can
 * be held against the same values.
 */
import { button } from './locators.ts'
import { openApp, ownUser } from './openApp.ts'
import { expect, type Page, test } from './test.ts'

/** What a phone that was held upright writes into a photo: to turn it to the right, and 31° 14′ north. */
const cameraData = Buffer.from(
  [
    'ffe1 0064 457869660000 49492a0008000000',
    '0200 1201030001000000 06000000 2588040001000000 26000000 00000000',
    '0200 0100020002000000 4e000000 0200050003000000 44000000 00000000',
    '1f00000001000000 0e00000001000000 0000000001000000',
  ]
    .join('')
    .replaceAll(' ', ''),
  'hex',
)

/** As the camera lays it down: black at the left, white at the right. */
async function takePhoto(page: Page) {
  const bytes = await page.evaluate(async () => {
    const canvas = new OffscreenCanvas(64, 32)
    const pen = canvas.getContext('2d')
    // Only the right half is painted. The rest stays transparent, which turns black in a JPEG, as
    // that format has no transparency.
    if (pen) pen.fillStyle = 'white'
    pen?.fillRect(32, 0, 32, 32)
    const photo = await canvas.convertToBlob({ type: 'image/jpeg' })
    return Array.from(new Uint8Array(await photo.arrayBuffer()))
  })
  // The camera data go between the two bytes that open a JPEG and its next segment, where readers
  // look for them.
  return Buffer.concat([Buffer.from(bytes.slice(0, 2)), cameraData, Buffer.from(bytes.slice(2))])
}

/** The size of a picture, and how bright it is at its top and at its bottom. */
const look = (page: Page, picture: Buffer) =>
  page.evaluate(async (content) => {
    const image = new Image()
    image.src = `data:image/jpeg;base64,${content}`
    await image.decode()
    const { naturalWidth: width, naturalHeight: height } = image
    const pen = new OffscreenCanvas(width, height).getContext('2d')
    pen?.drawImage(image, 0, 0)
    // Rounds to 0 or 1, so small losses of the compression do not count: 250 of 255 still gives 1.
    const brightness = (y: number) => Math.round((pen?.getImageData(5, y, 1, 1).data[0] ?? 0) / 255)
    return { width, height, top: brightness(5), bottom: brightness(height - 5) }
  }, picture.toString('base64'))

for (const [place, address, taps] of [
  ['a comment', '/mallCommentAddPage?id=1', ['上传图片']],
  ['the chat with customer service', '/kefuChatPage', ['更多', '图片']],
] as const) {
  test(`a photo in ${place} stands upright and does not tell where it was taken`, { tag: '@old' }, async ({
    page,
  }) => {
    await openApp(page, { preferences: ownUser(), address })
    const chooser = page.waitForEvent('filechooser')
    for (const name of taps) await button(page, name).first().tap()
    const photo = await takePhoto(page)
    // Turned to the right, 64 by 32 becomes 32 by 64 and the black left side becomes the top.
    const upright = { width: 32, height: 64, top: 0, bottom: 1 }
    expect(await look(page, photo)).toEqual(upright)
    const reply = page.waitForResponse(/file\/upload/)
    await (await chooser).setFiles({ name: 'photo.jpg', mimeType: 'image/jpeg', buffer: photo })
    const kept = await page.request.get((await (await reply).json()).data)
    expect(kept.headers()['content-type']).toBe('image/jpeg')
    const seen = await kept.body()
    expect(await look(page, seen)).toEqual(upright)
    // Together with the check above, this means that the turn is in the pixels themselves and no
    // longer in the camera data.
    expect(seen.includes('Exif')).toBe(false)
  })
}
