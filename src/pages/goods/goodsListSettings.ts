import type { PageGoodsListSettings } from '#/rebate/lists/ConfiguredGoodsList.tsx'
import type { Platform } from '#/services/platforms/platform.ts'
import type { ComponentProperty } from '#/store/template.ts'
import type { ServerTabItem } from '#/ui/tabs/BuildServerTabLabel.tsx'

/** One of several lists of goods, with the tab that shows it. */
export interface GoodsTab {
  tab: ServerTabItem
  settings: PageGoodsListSettings
}

/** What the list components of a server page and the tabs in them have in common. */
interface ListProperty {
  dataType?: string
  itemType?: string
  itemStyle?: Record<string, unknown>
  layoutType?: string
  detailId?: number
  mtField?: Record<string, unknown>
  tbMaterialField?: Record<string, unknown>
}

function readSettings(list: ListProperty, style: unknown): PageGoodsListSettings {
  const { dataType = '', itemType = '4', layoutType, detailId = 0, mtField = {}, tbMaterialField = {} } = list
  return {
    dataType,
    itemType: Number.parseInt(itemType, 10),
    itemStyle: { ...list.itemStyle, listStyle: style },
    paramMap: { mtField, tbMaterialField },
    crossCount: layoutType === 'twoCol' ? 2 : 1,
    detailId,
  }
}

export function goodsListSettings(property: ComponentProperty): PageGoodsListSettings {
  const { style = {} } = property
  const settings = readSettings(property as ListProperty, style)
  return { ...settings, itemStyle: { ...settings.itemStyle, style } }
}

export function goodsTabs({ list = [], style = {}, detailId }: ComponentProperty): GoodsTab[] {
  const tabs = list as (ServerTabItem & ListProperty)[]
  return tabs.map((tab) => ({
    tab,
    settings: readSettings({ ...tab, detailId: detailId as number | undefined }, style),
  }))
}

const searchDataTypes: Record<Platform | 'dyLife' | 'mt' | 'mall', string> = {
  tb: 'searchTb',
  jd: 'searchJd',
  pdd: 'searchPdd',
  dy: 'searchDy',
  vip: 'searchVip',
  idleFish: 'searchIf',
  dyLife: 'searchDyLife',
  mt: 'searchMt',
  mall: 'searchMall',
}

/** The list type of a platform's search results. */
export function searchDataTypeForPlatform(platform: string): string {
  return searchDataTypes[platform as keyof typeof searchDataTypes] ?? 'searchTaokeGoods'
}
