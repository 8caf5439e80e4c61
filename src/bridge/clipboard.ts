import { Clipboard } from '@capacitor/clipboard'
import { readPrefString, writePrefString } from '#/store/preferences.ts'

/** The text on the clipboard; "" when something else lies there. Fails where it may not be read. */
export async function readClipboardText(): Promise<string> {
  const { value, type } = await Clipboard.read()
  return type.startsWith('image/') ? '' : (value ?? '')
}

/** Under this the phone keeps a digest of what the application has copied last: the text outlives its run. */
const ownText = 'ownTextDigest'

/** Whether the application itself has put the text there. */
export async function isOwnText(text: string): Promise<boolean> {
  return (await readPrefString(ownText)) === (await digestOf(text))
}

export async function writeClipboardText(text: string) {
  await Promise.all([Clipboard.write({ string: text }), digestOf(text).then(keepDigest)])
}

const keepDigest = (digest: string) => writePrefString(ownText, digest)

async function digestOf(text: string): Promise<string> {
  const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text))
  return new Uint8Array(bytes).join()
}
