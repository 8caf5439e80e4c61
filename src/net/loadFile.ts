/** Loads a file from any server; the phone sends the request itself. */
export async function loadFile(address: string, options: RequestInit = {}): Promise<Blob> {
  const reply = await fetch(address, { signal: AbortSignal.timeout(10_000), ...options })
  if (!reply.ok) throw new Error(`The file answers with status ${reply.status}`)
  return reply.blob()
}
