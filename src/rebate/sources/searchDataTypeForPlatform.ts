/*
 * Turns a platform's name into the list type of its search by one lookup in a fixed table.
 */
import { table } from '#/lib/table.ts'
import type { Platform } from '#/services/platforms/platform.ts'

const searchDataTypes: Record<Platform | 'dyLife' | 'mt' | 'mall', string> = table({
  tb: 'searchTb',
  jd: 'searchJd',
  pdd: 'searchPdd',
  dy: 'searchDy',
  vip: 'searchVip',
  idleFish: 'searchIf',
  dyLife: 'searchDyLife',
  mt: 'searchMt',
  mall: 'searchMall',
})

/** The list type of a platform's search results. */
export function searchDataTypeForPlatform(platform: string): string {
  // The cast admits names outside the table; one that finds nothing gets the general search.
  return searchDataTypes[platform as keyof typeof searchDataTypes] ?? 'searchTaokeGoods'
}
