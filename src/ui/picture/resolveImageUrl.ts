import { isBlankOrNullText } from '#/lib/texts.ts'
import { absoluteImageUrl } from '#/net/absoluteImageUrl.ts'
import { settings } from '#/settings.ts'

/**
 * The address from which a picture is loaded, or "" when there is none. The server's picture store
 * makes the picture smaller on request; a whole address is left as it is.
 */
export function resolveImageUrl(address: string | null | undefined, resizeWidth = 0): string {
  if (isBlankOrNullText(address) || typeof address !== 'string') return ''
  if (address.trim() === '') return settings.placeholderUrl && `${settings.placeholderUrl}/100/100`
  const resize = `${address.includes('?') ? '&' : '?'}x-oss-process=image/resize,w_${resizeWidth}`
  const isWhole = /^([a-z]+:|\/\/)/.test(address)
  return absoluteImageUrl(isWhole || resizeWidth === 0 ? address : address + resize)
}
