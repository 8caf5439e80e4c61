/**
 * Describes a goods category, of which any field may be absent.
 */
export interface GoodsCategory {
  title?: string
  cid?: number | string
  iconUrl?: string
  iconColor?: string
}
