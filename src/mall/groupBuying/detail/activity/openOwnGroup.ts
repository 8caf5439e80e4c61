import type { GoodsSale } from '../../../goods/sale/GoodsSale.ts'
import { openSpecSheet } from '../../../goods/sheet/openSpecSheet.tsx'

/** Opens the choice of the specification with which the user starts a new group. */
export function openOwnGroup(sale: GoodsSale) {
  sale.groups.openOwn()
  void openSpecSheet(sale)
}
