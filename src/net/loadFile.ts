import { RequestFailure } from './RequestFailure.ts'

/** Loads a file from any server; the phone sends the request itself, and over https alone, as it loads pictures. */
export async function loadFile(address: string, options: RequestInit = {}): Promise<Blob> {
  const url =
    location.protocol === 'https:' ? address.replace(/^http:(?!\/\/localhost\b)/, 'https:') : address
  try {
    const reply = await fetch(url, { signal: AbortSignal.timeout(10_000), ...options })
    if (reply.ok) return await reply.blob()
  } catch {
    throw new RequestFailure()
  }
  throw new RequestFailure('文件无法打开')
}

/** Loads a private file, such as the photo of an identity card, and keeps it out of the cache. */
export function loadPrivateFile(address: string): Promise<Blob> {
  return loadFile(address, { cache: 'no-store', signal: AbortSignal.timeout(30_000) })
}
