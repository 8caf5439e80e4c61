import { resizeImageBytes } from '#/lib/resizeImageBytes.ts'
import { toDataUrl } from '#/lib/toDataUrl.ts'
import { loadFile } from '#/net/loadFile.ts'

/**
 * A picture, or the one at an address, as a Base64 text; usually in the size that WeChat takes. Fails when it
 * can't be loaded.
 */
export async function loadShareImageBytes(
  picture: Blob | string,
  maxWidth = 1080,
  maxHeight = 1920,
): Promise<string> {
  const original = typeof picture === 'string' ? await loadFile(picture) : picture
  const address = await toDataUrl(await resizeImageBytes(original, maxWidth, maxHeight))
  return address.split(',')[1] ?? ''
}
