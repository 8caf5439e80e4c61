import { writeClipboardText } from '#/bridge/clipboard.ts'
import { showToast } from '#/ui/showToast.tsx'
import type { Colour } from '#/ui/style/colours.ts'

/** Puts a text on the clipboard and says so; with nothing to copy, nothing happens. */
export async function copyText(text: string, message = '复制成功', background?: Colour) {
  if (!text) return
  await writeClipboardText(text)
  showToast(message, background)
}
