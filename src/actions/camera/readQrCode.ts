import decodeQR from 'qr/decode.js'

/** Finer than that, a code in the middle of the picture is only read more slowly. */
const longestSide = 800

/** The text of a QR code in a film; "" while there is none to be read. */
export function readQrCode(film: HTMLVideoElement): string {
  const { videoWidth, videoHeight } = film
  if (!videoWidth) return ''
  const scale = Math.min(1, longestSide / Math.max(videoWidth, videoHeight))
  const [width, height] = [Math.round(videoWidth * scale), Math.round(videoHeight * scale)]
  const pen = new OffscreenCanvas(width, height).getContext('2d')
  pen?.drawImage(film, 0, 0, width, height)
  const picture = pen?.getImageData(0, 0, width, height)
  try {
    return picture ? decodeQR(picture) : ''
  } catch {
    return ''
  }
}
