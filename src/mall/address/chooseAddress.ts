import { pushNamedRoute } from '#/navigator/stack.ts'
import { type MallAddress, mallAddressService } from '#/services/mall/MallAddressService.ts'

/**
 * Lets the user choose the address of an order. A user who comes back without a choice may have changed or
 * deleted the present one, so it is loaded again; undefined if it was deleted. Without a reply the present one
 * stays.
 */
export async function chooseAddress(present: MallAddress | undefined): Promise<MallAddress | undefined> {
  const chosen = await pushNamedRoute('/addressList')
  if (chosen || !present) return chosen as MallAddress | undefined
  const addresses = await mallAddressService.fetchAddressList().catch(() => [present])
  return addresses.find(({ id }) => id === present.id)
}
