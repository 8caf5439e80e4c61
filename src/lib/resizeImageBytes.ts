import { drawPart } from './drawPart.ts'

/**
 * Shrinks a picture into these limits, without changing its proportions, and gives it back as JPEG.
 * What the phone can't read as a picture comes back as it was.
 */
export async function resizeImageBytes(picture: Blob, maxWidth: number, maxHeight: number): Promise<Blob> {
  const drawing = await createImageBitmap(picture).catch(() => null)
  if (!drawing) return picture
  const { width, height } = drawing
  const scale = Math.min(1, maxWidth / width, maxHeight / height)
  return drawPart(drawing, { x: 0, y: 0, width, height }, { scale, quality: 0.85 })
}
