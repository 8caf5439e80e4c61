import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { SpecSheet } from './SpecSheet.tsx'

/** Every purchase leads through it. */
export function openSpecSheet(sale: GoodsSale) {
  sale.choice.setCount(1)
  if (sale.groups.isTooLate) sale.groups.openOwn()
  return showBottomSheet(<SpecSheet sale={sale} />)
}
