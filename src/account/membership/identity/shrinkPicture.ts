import { resizeImageBytes } from '#/lib/resizeImageBytes.ts'

/** In pixels: enough to read a card. */
const longestSide = 2560

/** Shrinks large photos, whose upload could take a minute. */
export async function shrinkPicture(picture: File): Promise<File> {
  if (picture.size < 1_000_000) return picture
  const shrunk = await resizeImageBytes(picture, longestSide, longestSide)
  if (shrunk === picture) return picture
  return new File([shrunk], picture.name.replace(/\.\w+$/, '.jpg'), { type: shrunk.type })
}
