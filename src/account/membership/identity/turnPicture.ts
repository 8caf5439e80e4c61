/** Turns a picture to the right by a quarter. */
export async function turnPicture(picture: File): Promise<File> {
  const upright = await createImageBitmap(picture)
  // Width and height change places: a picture of 4000 × 3000 needs a canvas of 3000 × 4000.
  const canvas = new OffscreenCanvas(upright.height, upright.width)
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('This phone cannot draw pictures')
  // Turned about the corner alone, the picture would lie left of the canvas. Moving by the height
  // first takes (x, y) to (height − y, x).
  pen.translate(upright.height, 0)
  pen.rotate(Math.PI / 2)
  pen.drawImage(upright, 0, 0)
  const turned = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.95 })
  return new File([turned], picture.name.replace(/\.\w+$/, '.jpg'), { type: turned.type })
}
