import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios'
import { settings } from '#/settings.ts'
import { parseJson } from './json.ts'

/** On a request it asks for an enciphered reply, on a reply it marks one. */
export const encryptHeader = 'X-Api-Encrypt'

export function flagEncryptedRequest(request: InternalAxiosRequestConfig) {
  if (request.headers.get(encryptHeader) === 'true') {
    request.responseType = 'text'
    request.transformResponse = []
  }
  return request
}

/** Puts the plain reply in the place of an enciphered one; one that cannot be read stays as it came. */
export async function decryptMarkedResponse(response: AxiosResponse) {
  const isMarked = String(response.headers[encryptHeader.toLowerCase()]) === 'true'
  if (typeof response.data !== 'string') return response
  if (!isMarked) {
    response.data = parseJson(response.data)
    return response
  }
  try {
    response.data = parseJson(await decryptPayload(response.data))
  } catch (error) {
    console.error(`[ApiEncrypt] 响应数据解密失败: ${error}`)
  }
  return response
}

/** Base64 text, AES-256 in ECB mode with PKCS7 padding. */
async function decryptPayload(text: string): Promise<string> {
  const { ecb } = await import('@noble/ciphers/aes.js')
  const key = new TextEncoder().encode(settings.replyDecryptionKey)
  const bytes = Uint8Array.from(atob(text), (character) => character.charCodeAt(0))
  return new TextDecoder('utf-8', { fatal: true }).decode(ecb(key).decrypt(bytes))
}

/** The private key that belongs to this installation; it deciphers addresses that the server sends. */
export async function readPrivateKeyPem(): Promise<string> {
  const reply = await fetch('/assets/key/private.pem')
  if (!reply.ok) throw new Error(`The key file is missing (${reply.status})`)
  return reply.text()
}
