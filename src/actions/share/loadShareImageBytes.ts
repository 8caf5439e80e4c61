import { toDataUrl } from '#/net/toDataUrl.ts'
import { resizeImageBytes } from '#/ui/picture/resizeImageBytes.ts'
import { loadPicture } from './loadPicture.ts'

/** A picture, or the one at an address, as a Base64 text in the size that WeChat takes. Fails when it can't be loaded. */
export async function loadShareImageBytes(picture: Blob | string): Promise<string> {
  const original = typeof picture === 'string' ? await loadPicture(picture) : picture
  const address = await toDataUrl(await resizeImageBytes(original, 1080, 1920))
  return address.split(',')[1] ?? ''
}
