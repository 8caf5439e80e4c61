import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { SpecSheet } from './SpecSheet.tsx'

/** Opens the choice of a specification and a quantity, with which every purchase begins. */
export function openSpecSheet(sale: GoodsSale) {
  sale.choice.setCount(1)
  if (sale.groups.isTooLate) sale.groups.openOwn()
  return showBottomSheet(<SpecSheet sale={sale} />)
}
