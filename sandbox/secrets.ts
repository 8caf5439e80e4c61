import { constants, createCipheriv, generateKeyPairSync, publicEncrypt } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'
import { parseEnv } from 'node:util'

/** The key of enciphered replies, as the application was built with it. */
const replyKey = ['.env.local', '.env']
  .filter((file) => existsSync(file))
  .map((file) => parseEnv(readFileSync(file, 'utf8')).VITE_REPLY_DECRYPTION_KEY)
  .find(Boolean)

export function encipherReply(reply: unknown): string {
  const cipher = createCipheriv('aes-256-ecb', replyKey ?? '', null)
  return cipher.update(JSON.stringify(reply), 'utf8', 'base64') + cipher.final('base64')
}

/** Made anew at each start, so that no key has to be kept anywhere. */
const keys = generateKeyPairSync('rsa', { modulusLength: 2048 })

export const privateKeyPem = keys.privateKey.export({ type: 'pkcs8', format: 'pem' }).toString()

/** An address that only the application can read. */
export function encipherAddress(address: string): string {
  const padding = constants.RSA_PKCS1_PADDING
  return publicEncrypt({ key: keys.publicKey, padding }, Buffer.from(address)).toString('base64')
}
