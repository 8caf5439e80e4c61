import { pushNamedRoute } from '#/navigator/stack.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type MallAddress, mallAddressService } from '#/services/mall/MallAddressService.ts'
import { askServer } from '#/ui/askServer.ts'

/** The user's addresses. They come all at once. */
export class AddressListState {
  readonly addresses = new PagedListController(
    async () => ({ items: await mallAddressService.fetchAddressList() }),
    { keyOf: ({ id }) => id },
  )

  start() {
    void this.addresses.refresh()
  }

  /** Opens the form for an address, or for a new one. */
  async edit(form: '/createAddress' | '/mallAddressEditPage', address: Partial<MallAddress> = {}) {
    await this.reloadAfter(await pushNamedRoute(form, address))
  }

  async makeDefault(address: MallAddress) {
    const change = { ...address, defaultStatus: true }
    await this.reloadAfter(await askServer(() => mallAddressService.updateAddress(change)))
  }

  async remove({ id }: MallAddress) {
    await this.reloadAfter(await askServer(() => mallAddressService.deleteAddress(id)))
  }

  /**
   * Without a reply the server may have changed something all the same. Once it has for certain, the former
   * list is not shown any longer, even if the new one can't be loaded.
   */
  private async reloadAfter(isChanged: unknown) {
    const isLoaded = await this.addresses.refresh()
    if (!isLoaded && isChanged) await this.addresses.restart()
  }
}
