/** Loads a picture as a file, from any server when the phone sends the request. */
export async function loadPicture(address: string): Promise<Blob> {
  const reply = await fetch(address, { signal: AbortSignal.timeout(10_000) })
  if (!reply.ok) throw new Error(`The picture answers with status ${reply.status}`)
  return reply.blob()
}
