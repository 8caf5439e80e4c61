import { absoluteImageUrl } from '#/net/format.ts'

/** Fetches a picture of the server ahead and answers whether there is one. */
export async function canLoadPicture(address: string): Promise<boolean> {
  const picture = new Image()
  picture.src = absoluteImageUrl(address)
  return picture.decode().then(
    () => true,
    () => false,
  )
}
