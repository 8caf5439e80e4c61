import type { GoodsParamMap } from '#/rebate/sources/dataSourceForType.ts'
import type { ComponentProperty } from '#/store/template.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import type { ServerTabItem } from '#/ui/tabs/BuildServerTabLabel.tsx'

/** A list of goods as the operator has laid it out. */
export interface PageGoodsListSettings {
  /** The list type: where the goods come from. */
  dataType: string
  /** The card that shows each of them. */
  itemType: number
  paramMap: GoodsParamMap
  itemStyle: Record<string, unknown>
  /** Columns. */
  crossCount: number
  detailId: number
}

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
  const { dataType = '', layoutType, detailId = 0, mtField = {}, tbMaterialField = {} } = list
  return {
    dataType,
    itemType: toDoubleOr(list.itemType, 4),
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
