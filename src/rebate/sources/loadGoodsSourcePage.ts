import type { PagedListController } from '#/net/PagedListController.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { dataSourceForType, type GoodsParamMap } from './dataSourceForType.ts'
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

/** Loads the next page of a goods list, or the first one anew, and answers the status of the list. */
export function loadGoodsSourcePage(
  goods: PagedListController<RebateGoodsItem>,
  source: GoodsSource,
  refresh: boolean,
): Promise<number> {
  const { dataType, paramMap = {}, keyword = '' } = source
  const [name = '', ...params] = dataType.split('|')
  const search = keyword ? searchSources[name] : undefined
  if (search) {
    const cursor = refresh ? '' : (goods.cursor ?? '')
    return goods.load(refresh, (page) => search(page, { keyword, sortCode: paramMap.sort ?? 0, cursor }))
  }
  const param = params.length === 1 ? (params[0] as string) : (source.param ?? '')
  return goods.load(refresh, (page) => dataSourceForType(name)(page, { param, paramMap }))
}
