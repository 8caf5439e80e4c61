import type { GoodsSale } from '../../../goods/sale/GoodsSale.ts'
import { openSpecSheet } from '../../../goods/sheet/openSpecSheet.tsx'

/** Lets the user choose what to open a new group with. */
export function openOwnGroup(sale: GoodsSale) {
  sale.groups.openOwn()
  void openSpecSheet(sale)
}
