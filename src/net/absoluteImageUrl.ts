import { isBlankOrNullText } from '#/lib/texts.ts'
import { settings } from '#/settings.ts'

/** Pictures of our own stay as they are; whatever else is no whole address lies on the server. */
export function absoluteImageUrl(address: string): string {
  if (address.startsWith('//')) return `https:${address}`
  if (isBlankOrNullText(address) || /^(\/?assets\/|[a-z]+:)/i.test(address)) return address
  return `${settings.serverOrigin}/${address.replace(/^\//, '')}`
}
