/** AES in ECB mode with PKCS7 padding, as Base64. Without a key the text goes out as it is. */
export async function encryptCaptchaText(text: string, key: string): Promise<string> {
  if (!key) return text
  const { ecb } = await import('@noble/ciphers/aes.js')
  const bytes = (plain: string) => new TextEncoder().encode(plain)
  return btoa(String.fromCharCode(...ecb(bytes(key)).encrypt(bytes(text))))
}
