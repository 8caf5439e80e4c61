import { pinyin } from 'pinyin-pro'

/** 美食, 火锅 → /assets/svg/local/meishi/huoguo.svg */
export function localIconAddress(category: string, title: string): string {
  const [folder, file] = [category, title].map((words) => encodeURIComponent(toPinyin(words)))
  return `${import.meta.env.BASE_URL}assets/svg/local/${folder}/${file}.svg`
}

/** Without tones and blanks; "ü" is "v", and what is not Chinese stays. */
function toPinyin(words: string): string {
  return pinyin(words, { toneType: 'none', separator: '', nonZh: 'consecutive', v: true })
}
