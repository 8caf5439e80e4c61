/*
 * Turns an icon name and a number into a self-contained SVG string, stroking a path from
 * `lineIcons` in white over a rounded tile, and gives undefined where the set has no such name.
 */
import { lineIcons } from '../../src/ui/icons/iconPaths.ts'

const backgrounds = ['#ff7a45', '#ffa940', '#36b37e', '#3ba7d9', '#5b7cfa', '#9b6bf2', '#f2629a', '#f4664a']

/** An icon of the application, white on a coloured tile. */
export function menuIconPicture(name: string, tone: number): string | undefined {
  const path = lineIcons[name as keyof typeof lineIcons]
  if (!path) return undefined
  // The remainder lets `tone` run past the eight colours: 9 gives index 1, '#ffa940'.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" width="96" height="96"><rect x="2" y="2" width="44" height="44" rx="15" fill="${backgrounds[tone % backgrounds.length]}"/><path transform="translate(12 12)" d="${path}" fill="none" stroke="#fff" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round"/></svg>`
}
