/** Also true when more characters follow the number; a typed one is checked with `isWholePhoneNumber`. */
export function isPhoneNumber(text: string): boolean {
  return /^1[3-9]\d{9}/.test(text)
}

/** 13812345678 → 138****5678; a text that is no phone number stays as it is. */
export function maskPhoneNumber(text: string): string {
  return isPhoneNumber(text) ? `${text.slice(0, 3)}****${text.slice(7)}` : text
}

/** 欧阳小明 → **小明, 王明 → *明 */
export function maskRealName(name: string): string {
  const characters = [...name]
  const hidden = Math.min(characters.length - 1, 2)
  return characters.map((character, index) => (index < hidden ? '*' : character)).join('')
}

/** 省钱小能手 → 省钱***能手; of a shorter name only the beginning. */
export function maskNickname(name: string): string {
  const characters = [...name]
  const [start, end] = characters.length < 4 ? [1, 0] : [2, 2]
  return `${characters.slice(0, start).join('')}***${characters.slice(characters.length - end).join('')}`
}
