import { pushNamedRoute } from '#/navigator/stack.ts'
import { type MallAddress, mallAddressService } from '#/services/mall/MallAddressService.ts'

/**
 * Lets the user choose where an order goes. Who comes back without a choice may have changed or deleted the
 * present address: then it is as it is now, or nothing. Without a reply it stays.
 */
export async function chooseAddress(present: MallAddress | undefined): Promise<MallAddress | undefined> {
  const chosen = await pushNamedRoute('/addressList')
  if (chosen || !present) return chosen as MallAddress | undefined
  const addresses = await mallAddressService.fetchAddressList().catch(() => [present])
  return addresses.find(({ id }) => id === present.id)
}
