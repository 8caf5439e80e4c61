export interface PictureArea {
  x: number
  y: number
  width: number
  height: number
}

interface Drawing extends ImageEncodeOptions {
  scale?: number
}

/** Cuts a part out of a picture, as a file of its own. */
export async function drawPart(
  picture: CanvasImageSource,
  { x, y, width, height }: PictureArea,
  { scale = 1, type = 'image/jpeg', quality }: Drawing,
): Promise<Blob> {
  const size = (length: number) => Math.max(1, Math.round(length * scale))
  const canvas = new OffscreenCanvas(size(width), size(height))
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('This phone cannot draw pictures')
  pen.imageSmoothingQuality = 'high'
  // JPEG knows no transparency.
  pen.fillStyle = 'white'
  pen.fillRect(0, 0, canvas.width, canvas.height)
  pen.drawImage(picture, x, y, width, height, 0, 0, canvas.width, canvas.height)
  return canvas.convertToBlob({ type, quality })
}
