import { Clipboard } from '@capacitor/clipboard'

/** The text on the clipboard; "" when something else lies there. Fails where it may not be read. */
export async function readClipboardText(): Promise<string> {
  const { value, type } = await Clipboard.read()
  return type.startsWith('image/') ? '' : (value ?? '')
}

let ownText = ''

/** Whether the application itself has put the text there. */
export const isOwnText = (text: string) => text === ownText

export function writeClipboardText(text: string) {
  ownText = text
  return Clipboard.write({ string: text })
}
