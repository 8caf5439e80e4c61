export interface GoodsListSettings {
  /** The list type: where the goods come from. */
  dataType: string
  /** The card that shows each of them. */
  itemType: number
  paramMap: Record<string, unknown>
  itemStyle: Record<string, unknown>
  /** Columns. */
  crossCount: number
  detailId: number
}

export interface ConfiguredGoodsListProps extends GoodsListSettings {
  isSimilar?: boolean
  keyword?: string
  /** Another number loads the list anew from its first page. */
  refreshToken?: number
  /** Told after each load from the first page, a failed one too. */
  onReloadComplete?: () => void
}

/** Goods as a server page asks for them. It scrolls with the page around it. */
export function ConfiguredGoodsList(_props: ConfiguredGoodsListProps) {
  return null
}
