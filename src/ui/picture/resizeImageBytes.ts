/**
 * Shrinks a picture into these limits, without changing its proportions, and gives it back as JPEG.
 * What the phone can't read as a picture comes back as it was.
 */
export async function resizeImageBytes(picture: Blob, maxWidth: number, maxHeight: number): Promise<Blob> {
  const drawing = await createImageBitmap(picture).catch(() => null)
  if (!drawing) return picture
  const scale = Math.min(1, maxWidth / drawing.width, maxHeight / drawing.height)
  const canvas = new OffscreenCanvas(
    Math.max(1, Math.round(drawing.width * scale)),
    Math.max(1, Math.round(drawing.height * scale)),
  )
  const pen = canvas.getContext('2d')
  if (!pen) return picture
  pen.imageSmoothingQuality = 'high'
  // JPEG knows no transparency.
  pen.fillStyle = 'white'
  pen.fillRect(0, 0, canvas.width, canvas.height)
  pen.drawImage(drawing, 0, 0, canvas.width, canvas.height)
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.85 })
}
