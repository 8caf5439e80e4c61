import { kefuEmojiByCode } from '../emojiParts.ts'

const codeByEmoji = new Map(Array.from(kefuEmojiByCode, ([code, emoji]) => [emoji, code]))

/** What a reader takes for one character, such as 👍🏽, may consist of several. */
const characters = new Intl.Segmenter()

/** Writes the emoji as messages carry them: 😄 becomes "[笑掉牙]". One that has no code stays as it is. */
export function emojiToCodes(text: string): string {
  return Array.from(characters.segment(text), ({ segment }) => codeByEmoji.get(segment) ?? segment).join('')
}

/** Where the last character of a text begins; an emoji or a code such as "[可爱]" is one. */
export function startOfLastCharacter(text: string): number {
  const code = text.lastIndexOf('[')
  if (kefuEmojiByCode.has(text.slice(code))) return code
  return Array.from(characters.segment(text)).at(-1)?.index ?? 0
}
