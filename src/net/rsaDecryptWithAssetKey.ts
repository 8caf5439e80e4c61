/** Reads an address that the server has enciphered for this installation, which has the private key. */
export async function rsaDecryptWithAssetKey(text: string): Promise<string> {
  const [{ default: forge }, pem] = await Promise.all([import('node-forge'), readPrivateKeyPem()])
  const address = forge.pki.privateKeyFromPem(pem).decrypt(atob(text))
  return new TextDecoder().decode(Uint8Array.from(address, (character) => character.charCodeAt(0)))
}

async function readPrivateKeyPem(): Promise<string> {
  const reply = await fetch('/assets/key/private.pem')
  if (!reply.ok) throw new Error(`The key file is missing (${reply.status})`)
  return reply.text()
}
