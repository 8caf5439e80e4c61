import { type MallAddress, mallAddressService } from '#/services/mall/MallAddressService.ts'

/**
 * For a user who has been at their addresses: the one of their order as it is now, or nothing if they have deleted
 * it. Without a reply it stays.
 */
export async function renewAddress(address: MallAddress | undefined): Promise<MallAddress | undefined> {
  const addresses = await mallAddressService.fetchAddressList().catch(() => [address])
  return addresses.find((found) => found?.id === address?.id)
}
