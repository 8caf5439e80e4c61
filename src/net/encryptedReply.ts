import { parseJson } from '#/lib/json.ts'
import { settings } from '#/settings.ts'
import type { Reply } from './transmit.ts'

/** On a request it asks for an enciphered reply, on a reply it marks one. */
export const encryptHeader = 'X-Api-Encrypt'

const mark = new RegExp(`^${encryptHeader}: *true`, 'im')

/** What a reply says, also an enciphered one; one that cannot be read stays as it came. */
export async function decryptMarkedResponse({ headers, text }: Reply): Promise<unknown> {
  if (!mark.test(headers)) return parseJson(text)
  try {
    return parseJson(await decryptPayload(text))
  } catch (error) {
    console.error(`[ApiEncrypt] 响应数据解密失败: ${error}`)
    return text
  }
}

/** Base64 text, AES-256 in ECB mode with PKCS7 padding. */
async function decryptPayload(text: string): Promise<string> {
  const { ecb } = await import('@noble/ciphers/aes.js')
  const key = new TextEncoder().encode(settings.replyDecryptionKey)
  const bytes = Uint8Array.from(atob(text), (character) => character.charCodeAt(0))
  return new TextDecoder('utf-8', { fatal: true }).decode(ecb(key).decrypt(bytes))
}
