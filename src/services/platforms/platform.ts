/** The outside shops whose goods are shown, each with links that carry the user's rebate. */
const platforms = ['tb', 'jd', 'pdd', 'dy', 'vip', 'idleFish'] as const

export type Platform = (typeof platforms)[number]

export function isPlatform(code: unknown): code is Platform {
  return platforms.includes(code as Platform)
}
