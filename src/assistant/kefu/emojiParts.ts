import { kefuEmojiTable } from './kefuEmojiTable.ts'

export const kefuEmojiByCode = new Map(kefuEmojiTable.map(({ code, unicode }) => [code, unicode]))

interface TextPart {
  text: string
  isEmoji: boolean
}

/** Cuts a message into its words and its emoji, which come as codes such as "[可爱]". */
export function emojiParts(text: string): TextPart[] {
  return text
    .split(/(\[.+?\])/)
    .filter((part) => part !== '')
    .map((part) => ({ text: kefuEmojiByCode.get(part) ?? part, isEmoji: kefuEmojiByCode.has(part) }))
}
