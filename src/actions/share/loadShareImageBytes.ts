import { resizeImageBytes } from '#/ui/picture/resizeImageBytes.ts'

/** Loads a picture in the size that WeChat takes, as a Base64 text. Fails when it can't be loaded. */
export async function loadShareImageBytes(address: string): Promise<string> {
  const reply = await fetch(address)
  if (!reply.ok) throw new Error(`The picture answers with status ${reply.status}`)
  return toBase64(await resizeImageBytes(await reply.blob(), 1080, 1920))
}

function toBase64(picture: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '')
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(picture)
  })
}
