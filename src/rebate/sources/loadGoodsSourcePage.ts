import type { GoodsPage } from '#/services/platforms/goodsPages.ts'
import { dataSourceForType, type GoodsParamMap, hasDataSource } from './dataSourceForType.ts'
import { searchSources } from './searchSources.ts'

/** Where the goods of a list come from. */
export interface GoodsSource {
  /** A list type, or a list type and its `param`: "listJdRank|12". */
  dataType: string
  param?: number | string | null
  paramMap?: GoodsParamMap
  /** Sent by the list types that search. */
  keyword?: string
}

/** Returns one page of goods: `new PagedListController((page, cursor) => loadGoodsSourcePage(source, page, cursor))`. */
export async function loadGoodsSourcePage(
  { dataType, param, paramMap = {}, keyword = '' }: GoodsSource,
  page: number,
  cursor: string,
): Promise<GoodsPage> {
  const [name = '', ...params] = dataType.split('|')
  const search = searchSources[name]
  if (search && (keyword || paramMap.sort !== undefined || !hasDataSource(name))) {
    return search(page, { keyword, sortCode: paramMap.sort ?? 0, cursor })
  }
  // The results of a platform that cannot be searched yet.
  if (name.startsWith('search') && !hasDataSource(name)) return { items: [] }
  return dataSourceForType(name)(page, {
    param: params.length === 1 ? (params[0] as string) : (param ?? ''),
    paramMap,
  })
}
