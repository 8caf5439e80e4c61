import { Clipboard } from '@capacitor/clipboard'

/** The text on the clipboard; "" when something else lies there. Fails where it may not be read. */
export async function readClipboardText(): Promise<string> {
  const { value, type } = await Clipboard.read()
  return type.startsWith('image/') ? '' : (value ?? '')
}

export function writeClipboardText(text: string) {
  return Clipboard.write({ string: text })
}
