interface Stock {
  /** How many there were, 0 when that is not known. */
  totalStock: number
  stock: number
}

/** How much of a flash sale is gone. */
export function soldPercentOf({ totalStock, stock }: Stock): number {
  return totalStock > 0 ? Math.min(Math.max(((totalStock - stock) * 100) / totalStock, 0), 100) : 0
}

/** 3 left of 8 → 已抢62% */
export const soldText = (goods: Stock) => `已抢${Math.floor(soldPercentOf(goods))}%`
