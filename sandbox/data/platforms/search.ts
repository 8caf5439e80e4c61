import { brands, catalogue, categories } from './catalogue.ts'
import type { Goods } from './goods.ts'

/** Searches that many users make, the most frequent first. */
export const hotWords = [
  '连衣裙',
  '车厘子',
  '保温杯',
  '蓝牙耳机',
  '四件套',
  '每日坚果',
  '洗衣液',
  '跑鞋',
  '防晒',
  '电饭煲',
]

export const guessedWords = ['小夜灯', '年货礼盒', '保温杯', '儿童电动牙刷', '充电宝', '螺蛳粉']

const knownWords = [
  ...new Set([
    ...hotWords,
    ...guessedWords,
    ...catalogue.flatMap(({ names }) => names),
    ...categories,
    ...brands,
  ]),
].map((word) => ({ word, lowerCase: word.toLowerCase() }))

/** The longest word in a sentence that names goods. */
export function wordIn(sentence: string): string | undefined {
  const found = knownWords.filter(({ lowerCase }) => sentence.toLowerCase().includes(lowerCase))
  return found.sort((one, other) => other.word.length - one.word.length)[0]?.word
}

/** What a user who has typed this much may be looking for: first what begins with it. */
export function suggestWords(typed: string): string[] {
  const wanted = typed.trim().toLowerCase()
  if (!wanted) return []
  return knownWords
    .filter(({ lowerCase }) => lowerCase.includes(wanted))
    .sort(
      (one, other) => Number(other.lowerCase.startsWith(wanted)) - Number(one.lowerCase.startsWith(wanted)),
    )
    .slice(0, 10)
    .map(({ word }) => word)
}

/** With fewer, a page of results looks empty. */
const enough = 5

/**
 * The goods that have every word, those that are called so first; where these are few, more of their kind follow.
 * Without any, those that have most of what was typed, the best first.
 */
export function searchGoods(shelf: Goods[], keyword = ''): Goods[] {
  const words = keyword.toLowerCase().match(/[\p{L}\p{N}.+*]+/gu) ?? []
  if (words.length === 0) return shelf
  const entries = shelf.map((goods) => ({ goods, text: textOf(goods) }))
  const whole = entries.filter(({ text }) => words.every((word) => text.includes(word)))
  if (whole.length > 0) {
    const isNamed = ({ dtitle }: Goods) => words.every((word) => dtitle.toLowerCase().includes(word))
    const found = whole.map(({ goods }) => goods).sort((one, other) => +isNamed(other) - +isNamed(one))
    return found.length < enough ? [...new Set([...found, ...shelf.filter(isLike(found))])] : found
  }
  const pieces = words.flatMap(pairsOf)
  return entries
    .map(({ goods, text }) => ({ goods, hits: pieces.filter((piece) => text.includes(piece)).length }))
    .filter(({ hits }) => hits * 3 >= pieces.length)
    .sort((one, other) => other.hits - one.hits)
    .map(({ goods }) => goods)
}

const isLike = (found: Goods[]) => {
  const kinds = new Set(found.map(kindOf))
  return (goods: Goods) => kinds.has(kindOf(goods))
}

const kindOf = ({ kind, category }: Goods) => `${category} ${kind}`

function textOf({ title, category }: Goods) {
  return `${title} ${category}`.toLowerCase()
}

/** 保温杯 → 保温, 温杯 */
function pairsOf(word: string): string[] {
  const letters = [...word]
  return letters.length < 2 ? [word] : letters.slice(1).map((letter, index) => `${letters[index]}${letter}`)
}
