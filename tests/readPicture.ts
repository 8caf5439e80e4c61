import decodeQR from 'qr/decode.js'
import type { Page } from './test.ts'

/**
 * What a saved picture shows: the text of its QR code and the strong colours in its upper left corner. The height is
 * half the picture's.
 */
export async function readPicture(page: Page, picture: Buffer) {
  const { width, height, dots } = await page.evaluate(async (content) => {
    const image = new Image()
    image.src = `data:image/jpeg;base64,${content}`
    await image.decode()
    const canvas = new OffscreenCanvas(image.naturalWidth / 2, image.naturalHeight / 2)
    const { width, height } = canvas
    const pen = canvas.getContext('2d')
    pen?.drawImage(image, 0, 0, width, height)
    const data = pen?.getImageData(0, 0, width, height).data ?? []
    // A text crosses over much faster than a list.
    return { width, height, dots: Array.from(data, (value) => String.fromCharCode(value)).join('') }
  }, picture.toString('base64'))
  const data = Buffer.from(dots, 'latin1')
  const [red = 0, green = 0, blue = 0] = data
  const strong = Object.entries({ red, green, blue }).filter(([, strength]) => strength > 127)
  const colour = strong.map(([name]) => name).join(' ')
  return { qrCode: decodeQR({ width, height, data }), colour, height }
}
