import { RequestFailure } from './RequestFailure.ts'

/** Loads a file from any server; the phone sends the request itself. */
export async function loadFile(address: string, options: RequestInit = {}): Promise<Blob> {
  const reply = await fetch(address, { signal: AbortSignal.timeout(10_000), ...options })
  if (!reply.ok) throw new RequestFailure('文件无法打开')
  return reply.blob()
}
