import { untilVisible } from '#/lib/untilVisible.ts'
import { writePrefString } from '#/store/preferences.ts'
import { isOwnText, readClipboardText, writeClipboardText } from './clipboard.ts'

/**
 * Keeps the codes of a copied invitation and returns the text that may stand for goods: the
 * goods code of the invitation, or whatever else has been copied in another application.
 */
export async function readInviteFromClipboard(): Promise<string | undefined> {
  const text = await readClipboardText().catch(() => '')
  if (await isOwnText(text)) return undefined
  const { inviteCode, goodsCode, searchText } = parseCopiedText(text)
  if (inviteCode !== undefined) void writePrefString('inviteCode', inviteCode)
  if (goodsCode !== undefined) void writePrefString('goodsCode', goodsCode)
  return searchText
}

/** Empties the clipboard of a text found there, unless the user has copied something else meanwhile. */
export const removeFromClipboard = (searchText: string) => replaceInClipboard(searchText, () => '')

/**
 * Leaves a text found there for the user to paste, such as the number of a parcel, as one of the application's own.
 * The line break, which fields drop, tells it from the same text copied anew.
 */
export const keepInClipboard = (searchText: string) => replaceInClipboard(searchText, (text) => `${text}\n`)

async function replaceInClipboard(searchText: string, change: (text: string) => string) {
  // The phone shows the text to nobody in the background.
  await untilVisible()
  const text = await readClipboardText().catch(() => '')
  if (parseCopiedText(text).searchText === searchText) await writeClipboardText(change(text))
}

interface CopiedText {
  inviteCode?: string
  goodsCode?: string
  searchText?: string
}

/** An invitation reads `%invitation code%` or `%invitation code$%$goods code%`. */
export function parseCopiedText(text: string): CopiedText {
  const trimmed = text.trim()
  const isNumber = /^[0-9-]+$/.test(trimmed.replaceAll(' ', ''))
  if (trimmed === '' || trimmed === '%' || isNumber) return {}
  if (!text.startsWith('%') || !text.endsWith('%')) return { searchText: trimmed }
  const [inviteCode, goodsCode] = text.slice(1, -1).split('$%$')
  return { inviteCode, goodsCode, searchText: goodsCode?.trim() }
}
